/** As long as a text from elsewhere may be: 3,000 characters. */
export const notebook = `A few of you asked for my notebook, so here are some pages of it. No order, no advice.

On entries: I used to wait for the perfect price, and paid for it with all the trades that I never got. Now I split the order in three and don't care which third was the clever one.

On stops: a stop isn't an opinion about the market, it's an opinion about me. If I want to move one, I have to say out loud why. In two years the reason was good exactly once.

On screens: my best quarter was the one in which my laptop was broken. I had to trade on the phone, hated every tap, and so took eleven trades instead of ninety.

On being right: for a while I kept a list of predictions. 58% came true, and I lost money all the same. I was small when I was right and stubborn when I was wrong.

On friends: when somebody asks what to buy, I tell them what I sold too early. Then we talk about football.

On fees: there was a month in which I paid more in fees than in rent. Nobody had forced me. It looked like work and it felt like work.

On losing streaks: six in a row is normal if you trade for long enough. I know the mathematics and still sleep badly. What helps: half the size after three, a day off after five, and a dinner that somebody else has cooked.

On winning streaks: more dangerous. After seven good trades I bought a coin whose name I couldn't pronounce. See "On losing streaks".

On copying: I did it to learn, not to earn. The biggest surprise was how long good traders do nothing at all. I had always thought that they know more. They mostly wait more.

On charts: if I need a fourth indicator to see it, it isn't there.

On my father: he asks how much I have made, never how much I have risked. I started to answer the second question anyway. By now he gives better advice than most people I follow.

On plans: a plan that doesn't fit on a sticky note is a novel. Mine says where I get in, where I'm wrong and what I do if nothing happens. The third line is the one that I use most.

On news: I read it in the evening, like the weather report of a day that is already over.

On coins that I love: I own two of them, in an account that I can't trade from. Love and leverage don't belong in the same place.

On regret: I sold something at 40 that went to 190. For months I told everybody. Then I looked up what I had bought with the money: my desk, my chair and three weeks in Portugal. I would sell it again.

On size: I know that I have too much of something when I look at it before I have brushed my teeth. I sell until the order is right again. No indicator comes close.

On luck: I write an L beside every trade that worked for another reason than the one I had. There are many of them. It keeps me polite.

On stopping: I promised myself to stop for good if I ever hid a loss from somebody at home. That hasn't happened, but the sentence stands on the first page, and I read it whenever I open the notebook.

That's it for now. The rest is shopping lists, and one very bad drawing of a whale.`
