import type { PostText } from './postText'

/** Nothing here may be wrong at another hour, on another day or in another month. */
export const englishPosts: PostText[] = [
  {
    title: '{coin} at the edge of its range',
    content:
      'Third touch of the upper edge in two weeks. I take half off here and move the stop to entry. If it breaks with volume, the rest may run.',
    hasPicture: true,
    threads: [
      [
        'Same level on my chart. Where are you wrong?',
        'If it closes back below the middle of the range. Then the rest goes too.',
        'Fair enough, mine is a bit lower.',
      ],
      ['Half off at resistance is how I sleep at night.'],
    ],
  },
  {
    content: 'Closed my {coin} short too early again. Writing it down so that I learn something.',
    threads: [
      [
        'How much did you leave on the table?',
        "Twice what I took. I'd rather not say it in dollars.",
      ],
      ['Welcome to the club. We meet daily.'],
    ],
  },
  {
    title: 'My plan for the next days',
    content:
      'BTC: buy the retest, not the break.\nETH: nothing until the weekly close.\n{coin}: small size, wide stop.\n\nWhat are you watching?',
    threads: [
      ["Only BTC. If the retest fails I don't want to own any of the others."],
      [
        'Why wait for the weekly on ETH?',
        'It went through that level three times and never closed there.',
        'Makes sense, thanks.',
      ],
      ['My screen time, mostly.'],
    ],
  },
  {
    content: 'Funding on {coin} is the highest in months. Careful with longs.',
    threads: [
      [
        'It can stay high for weeks in a strong trend though.',
        "True. I'm not short, I'm just not long either.",
      ],
    ],
  },
  {
    content: 'Stopped out to the dollar, then it went where I said it would. You know the feeling.',
    threads: [
      ['Every. Single. Time.'],
      ['I put mine a little below the obvious low now. It helps, sometimes.'],
      ["They see our stops, I'm telling you.", "For my $40? I'm flattered."],
    ],
  },
  {
    title: 'Small size is a strategy',
    content:
      'I halved my position size half a year ago. My sleep got better, and so did my results.',
    threads: [
      ['What did you risk per trade before?', '2%. Now 1%, and half of that after a bad week.'],
      ['The hard part is not to double it again after three wins.'],
    ],
  },
  {
    content: 'Anyone else seeing thin books on {coin}? My market order slipped by 0.3%.',
    threads: [
      ['Yes. Limit orders only until that gets better.'],
      ['Which exchange?', 'Bybit, perpetual.', "OKX looks normal, I've just checked."],
    ],
  },
  {
    title: 'Why I stopped trading the news',
    content:
      'By the time I have read the headline, the move is over. I went through 60 trades of mine: the 22 that I opened within ten minutes of some news lost more than the other 38 made.',
    threads: [
      ["Respect for going through all 60. I'm afraid of what I would find."],
      [
        'Did you try to trade against the first move instead?',
        'Twice. Both times there was a second move.',
      ],
    ],
  },
  {
    content: 'Quiet day. Sometimes the best trade is a walk.',
    threads: [['Took the dog. He has a better win rate than I do.']],
  },
  {
    title: 'ETH/BTC finally turned',
    content: 'First higher low on the weekly in a long time. I am moving a quarter over.',
    threads: [
      [
        "I've read that sentence every month for two years.",
        "Me too. That's why it's only a quarter.",
      ],
      ["I'd like to see one more higher low first."],
    ],
  },
  {
    content: 'Took profit on {coin} at +14%. Was it too early? Probably. Do I care? No.',
    threads: [['14% is 14%. Congrats!']],
  },
  {
    title: 'Does anybody else trade {coin} only at night?',
    content: 'The spread is fine, the moves are cleaner, and nobody writes to me.',
    threads: [
      [
        "My night is somebody else's opening bell. Which hours do you mean?",
        'From about 11 pm in Lisbon.',
      ],
      ['I did, until my partner found out why I was so tired.'],
    ],
  },
  {
    content: 'Green month, by 0.4%. I will take it.',
    threads: [['Beats my month by 6%.'], ['A win is a win.']],
  },
  {
    title: 'Three questions before every trade',
    content:
      '1. Where am I wrong?\n2. What do I lose then?\n3. Would I open it again tomorrow?\n\nIf one of them has no answer, I close the app.',
    threads: [
      ['Number 3 just closed two of my positions.', 'Sorry! Or you are welcome.'],
      ["I'd add: am I bored?"],
    ],
  },
  {
    content: 'Moved all my stops up. Let them come.',
  },
  {
    content: 'Can someone explain that {coin} candle? One minute, 6%, and back again.',
    hasPicture: true,
    threads: [
      ['Somebody sold a lot into an empty book. Happens.'],
      ['My take profit got filled at the very top. So: no complaints.', 'So it was you!'],
    ],
  },
  {
    title: 'A year of copying others',
    content:
      'Started with $2,000 and four leaders. Two are gone, one is flat, one made up for all of them. Look at the drawdown first, then at the profit.',
    threads: [
      ['How did you split the money?', '$500 each. I would do that again.'],
      [
        'Did you stop the two, or did they?',
        'One stopped leading, the other one I stopped at -20%.',
      ],
    ],
  },
  {
    content:
      'Sold the rest of my {coin}. Nothing wrong with it, I just need the money for a new roof.',
    threads: [['Best use of profits I have read here so far.'], ['The roof has no drawdown.']],
  },
  {
    title: 'BTC dominance',
    content:
      'Higher than it has been for months. As long as it rises, I leave the small coins alone.',
    threads: [['Wish I had read this before I bought three of them.']],
  },
  {
    content:
      'Weekend rule: no new positions between Friday evening and Monday. It has saved me more than any indicator.',
  },
  {
    content: 'My alert for {coin} woke me up. I looked, I did nothing, I slept. Progress.',
    threads: [['Next step: an alert that lets you sleep.']],
  },
  {
    title: 'Moved to spot for good',
    content:
      'Two years of futures: +9% in all, and a lot of grey hair. Now only spot, with the same ideas and none of the alarms.',
    threads: [
      ['Do you miss shorting?', 'I miss the idea of it. Not the results.'],
      ['+9% after two years of futures puts you ahead of nearly everybody, you know.'],
    ],
  },
  {
    content:
      'Open interest on {coin} has doubled within days and the price did not move. Something has to give.',
    threads: [['Up or down?', "If I knew, I'd be on a boat."]],
  },
  {
    content: 'Joined the Grand Prix on day one, was 12th for an hour, now 431st. Great fun.',
    threads: [['I was 9th! For about four minutes.'], ['See you in the 400s.']],
  },
  {
    content: 'Bought {coin} at support, support left. Small loss, on to the next one.',
  },
  {
    title: 'How do you size your trades?',
    content:
      'I risk half a percent of the account each time. A friend of mine uses the same amount for everything, and sleeps just as well. What do you do?',
    threads: [
      ['Same amount for everything. I can do that without a calculator.'],
      ['1%, but never more than three trades at once.'],
      ['By feel. Yes, I know.', 'At least you are honest about it.'],
    ],
  },
  {
    content: 'First day with fixed size and no leverage. Strangely relaxing.',
  },
  {
    content: 'Whoever just bought that much {coin} at market: I hope you know something.',
    threads: [['Fat finger. Trust me, it happens faster than you think.']],
  },
  {
    title: 'Two accounts, two heads',
    content:
      'One key for what I hold, one for what I trade. Since they are apart I no longer sell my long term coins because of a bad afternoon.',
    threads: [
      [
        'Doing this today. Separate exchanges, or only sub-accounts?',
        'Separate exchanges. Logging in takes longer, and that is the point.',
      ],
    ],
  },
  {
    content: '{coin} back above the 200 day average. I know, I know. But still.',
    hasPicture: true,
  },
  {
    content: 'My leader has closed everything. Copying a patient person is its own lesson.',
    threads: [
      ['Mine has had one open position for nine days. I look at it every hour, he probably never.'],
    ],
  },
  {
    title: 'Reading list?',
    content:
      'I have finished the usual ones about risk and psychology. What has really changed the way you trade?',
    threads: [
      ['My own trade history. Brutal book, bad ending.'],
      [
        'Anything about poker. Same mistakes, better stories.',
        'Good idea, I have never looked there.',
      ],
    ],
  },
  {
    content: 'Limit order on {coin} missed by two ticks. Of course it did.',
    threads: [['And now it runs without you?', 'Up 5% since. I am fine. I am fine.']],
  },
  {
    content: 'Swapped the one minute chart for the four hour chart. Same coins, different life.',
  },
  {
    title: 'What a drawdown feels like',
    content:
      'On paper 15% is nothing. After six losses in a row it is a lot. I went back to a quarter of my size until I had ten good trades behind me.',
    threads: [
      [
        'Thank you. Number five for me today, and I needed to read this.',
        'Take tomorrow off. The market will still be there.',
      ],
    ],
  },
  {
    content: 'Set the alert, closed the laptop, went for a run. {coin} can wait.',
  },
  {
    content:
      'Is there a reason for the volume on {coin}, or is it just one big order cut into slices?',
    threads: [['Looks like slices: same size every 40 seconds.']],
  },
  {
    title: 'Fees, again',
    content:
      'I added up last month: 212 trades, +3.1% before fees, +0.9% after. Now I place limit orders and trade half as often.',
    threads: [['212 trades! When do you eat?', 'Between trade 97 and 98.']],
  },
  {
    content:
      'Seven green days in a row. This is usually where I do something stupid, so I stop here.',
  },
  {
    content: 'Hedged my {coin} over the weekend once. Cost me a coffee, saved me a headache.',
  },
  {
    title: 'To everybody who starts today',
    content:
      'Take the smallest size that your exchange allows, for three months. You will make all the mistakes anyway, so buy them cheap.',
    threads: [
      ['Started last week, lost $11, learned a lot.', 'That is the best deal you will ever get.'],
    ],
  },
  {
    content: 'Out of {coin} at breakeven after nine days. Boredom is a cost too.',
  },
  {
    content: 'Nice squeeze on {coin} just now. Watched it from the side, with popcorn.',
    hasPicture: true,
    threads: [['I was the popcorn.']],
  },
  {
    title: 'My stop is my best friend',
    content:
      'It left me in a bad mood 31 times in a year, and once it kept the other eleven months alive.',
  },
  {
    content: 'Rebalanced: half BTC, a quarter ETH, a quarter dry powder. See you next month.',
    threads: [['What does the powder wait for?', 'For everybody here to be sad.']],
  },
  {
    content:
      'Explained leverage to my mother. She said "so you borrow money to be wrong faster". Nothing to add.',
    threads: [['Can I copy your mother?'], ['Framed and hung above my desk.']],
  },
  {
    title: 'Grid bots in a trend',
    content:
      'Ran one on {coin} for five weeks. 190 small wins, then the price left the grid and took all of them back in an afternoon. Next time with a stop below the last line.',
    threads: [['Same story with a narrower grid: 400 wins, one afternoon.']],
  },
  {
    content: 'lost my phone for two hours. best trading session this month',
  },
  {
    content: 'Does a bull flag still count if I had to tilt my head to see it?',
    hasPicture: true,
    threads: [['Only if you also squint.']],
  },
  {
    title: 'An honest look at my win rate',
    content:
      '37%. I used to be ashamed of that. But the average win is three times the average loss, and that pays the bills.',
    threads: [['What is your longest losing streak?', 'Eleven. I do not recommend it.']],
  },
  {
    content: 'Withdrew some profit for the first time. It feels more real on a bank statement.',
  },
  {
    content: 'Every time I say "just a scalp", I end up as a long term investor.',
    threads: [['Still holding a scalp from two years ago.']],
  },
  {
    title: 'Correlation is not your friend',
    content:
      'I thought I had five positions. Then BTC dropped 4% and I had one position, five times as big.',
    threads: [['This should be shown whenever somebody opens a third altcoin long.']],
  },
  {
    content: 'Anybody here who really uses Ichimoku? Asking because my screen looks like weather.',
    threads: [
      ['I only use the cloud. The rest I switch off.', 'I did not know that one can do that!'],
    ],
  },
  {
    content: 'Paid for my holiday with {coin}. Now please do not double while I am at the beach.',
  },
  {
    title: 'Keeping a journal, month four',
    content:
      'What I write down: why, how much, and how I felt. The last column turned out to be the useful one. "Annoyed" has lost money 14 times out of 16.',
  },
  {
    content: 'The market gave me exactly what I asked for. I had asked for the wrong thing.',
  },
  {
    content:
      'Which fee level are you all on? I am two million in volume away from the next one, so: never.',
  },
  {
    title: 'When I add to a position',
    content:
      'Only when it is in profit, only once, and only with the stop of the first part already at entry. Everything else was hope with extra steps.',
  },
  {
    content: 'My {coin} bag is so old it could go to school.',
    threads: [['Mine just asked for the car keys.']],
  },
  {
    content:
      'Three exchanges, three different wicks on the same {coin} candle. Check where your stop is watched.',
  },
  {
    title: 'I tried to trade on a train',
    content:
      'Tunnel. Signal. Tunnel. By the time the order went through I was in another city and the trade was in another trend. Never again without a stop on the exchange.',
  },
  {
    content: 'Took the loss, made dinner, forgot the loss. In that order.',
  },
  {
    content: 'If {coin} closes above this line I am a genius, if not I never drew it.',
    hasPicture: true,
  },
  {
    title: 'Stablecoins are a position too',
    content:
      'Half of my account has been in cash for weeks, and I catch myself apologising for it. Why? It is the only half that never kept me up.',
  },
  {
    content: 'Is anyone else more nervous in profit than in a loss?',
    threads: [['Always. A loss is over, a profit can still be taken away.']],
  },
  {
    content: 'Deleted all drawings from my chart. Turns out there was a price below them.',
  },
  {
    title: 'Copying with a small account',
    content:
      'Some positions of a leader are too small for my $300 and get skipped. Over two months that made a difference of about 1.5%. Worth knowing before you compare.',
    threads: [['That explains my numbers, thank you!']],
  },
  {
    content: 'Sold {coin}. It may now go up.',
    threads: [['Thank you for your service.']],
  },
  {
    content: 'Twelve tabs open, one trade a week.',
  },
  {
    title: 'Risk reward on paper and in real life',
    content:
      'My plans say 3 to 1. My history says 1.4 to 1, since I close the winners by hand. So the mistake sits in front of the screen.',
  },
  {
    content:
      'A friend has copied my trades by hand for a month. We are still friends, but he pays for lunch less often.',
  },
  {
    content:
      'Small reminder: check whether your stop is still there after you have changed the size. Mine was not.',
  },
  {
    title: 'What I look at first',
    content:
      'The weekly chart, then my calendar, then my mood. If two of the three are a mess, I read a book.',
  },
  {
    content: 'Bought the dip. Met the dip of the dip.',
  },
  {
    content:
      'Does somebody have experience with taking a full month off? I am thinking about it, and a bit afraid of it.',
    threads: [
      ['Did it last year. The first week is awful, the fourth one you forget the password.'],
    ],
  },
  {
    title: 'Backtests and me',
    content:
      'A strategy that made 80% on old data made 2% on new data. I had adjusted it 40 times, so in the end it knew the past by heart, and nothing else.',
  },
  {
    content: '{coin} looks strong, which worries me, because I also think so when it does not.',
  },
  {
    content: 'First time in the top half of a league. Telling everyone, including the postman.',
  },
  {
    title: 'My rule for tips',
    content:
      'If somebody tells me about a coin, I wait ten days. Nine out of ten times there is nothing left to decide.',
  },
  {
    content: 'The best indicator I know is my own urge to post a screenshot. Top is in.',
    threads: [['Please always post them, it helps us all.']],
  },
  {
    content:
      'Switched off the profit figure and only look at the chart. Why did nobody tell me about this earlier?',
  },
  {
    title: 'Losing less is a skill',
    content:
      'Compared two years: the same number of winners, nearly the same size. The whole difference comes from the five worst trades. I got rid of three of those by not trading after a loss.',
  },
  {
    content: 'Long {coin}, short on patience.',
  },
]
