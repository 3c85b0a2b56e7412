import type { PostText } from './postText'

/** Nothing here may be wrong at another hour, on another day or in another month. */
export const englishPosts: PostText[] = [
  {
    title: '{coin} at the top of its range',
    content:
      'Third touch of the range high this week. Taking half off here and moving my stop to entry. If it breaks with volume, the rest can run.',
    chart: 'range',
    threads: [
      [
        "Same level on my chart. Where's your invalidation?",
        "A close back below mid-range and I'm out of the rest too.",
        "fair, mine's a bit lower",
      ],
      ['Half off at resistance is how I sleep at night.'],
    ],
  },
  {
    content:
      'Closed my {coin} short too early again. Writing it down so I actually learn something.',
    threads: [
      [
        'How much did you leave on the table?',
        "Twice what I took. I'd rather not say it in dollars.",
      ],
      ['Welcome to the club. We meet daily.'],
    ],
  },
  {
    title: 'Plan for the next few days',
    content:
      'BTC: buy the retest, not the break.\nETH: nothing until the weekly close.\n{coin}: small size, wide stop.\nWhat are you watching?',
    threads: [
      ["Only BTC. If the retest fails I don't want to own any of the others."],
      [
        'Why wait for the weekly on ETH?',
        "It's been through that level three times and never closed there.",
        'Makes sense, thanks.',
      ],
      ['My screen time, mostly.'],
    ],
  },
  {
    content: "Funding on {coin} is the highest it's been in months. Careful with longs.",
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
    content: 'Cut my position size in half six months ago. Sleeping better, trading better.',
    threads: [
      ['What were you risking per trade before?', '2%. Now 1%, and half that after a bad week.'],
      ['Hard part is not doubling it again after three wins.'],
    ],
  },
  {
    content: 'anyone else seeing thin books on {coin}? my market order slipped 0.3%',
    threads: [
      ['yep, limit orders only until it gets better'],
      ['Which exchange?', 'Bybit perps', 'just checked, OKX looks normal'],
    ],
  },
  {
    title: 'Why I stopped trading the news',
    content:
      "By the time I've read the headline, the move is over. Went back through my last 60 trades: the 22 I opened within ten minutes of a headline lost more than the other 38 made.",
    threads: [
      ["Respect for going through all 60. I'm scared of what I'd find."],
      ['Ever tried fading the first move instead?', 'Twice. Both times there was a second move.'],
    ],
  },
  {
    content: 'Quiet day. Sometimes the best trade is a walk.',
    threads: [['Took the dog. Better win rate than me.']],
  },
  {
    title: 'ETH/BTC finally turned',
    content: 'First higher low on the weekly in ages. Rotating a quarter of my BTC.',
    threads: [
      [
        "I've read that sentence every month for two years.",
        "Me too. That's why it's only a quarter.",
      ],
      ["I'd like to see one more higher low first."],
    ],
  },
  {
    content: 'Took profit on {coin} at +14%. Too early? Probably. Do I care? Nope.',
    threads: [['14% is 14%, congrats']],
  },
  {
    title: 'Anyone else only trade {coin} at night?',
    content: "Spreads are fine, moves are cleaner and nobody's texting me.",
    threads: [
      [
        "My night is someone else's open. What hours are we talking?",
        'From 11pm or so, Lisbon time.',
      ],
      ['I did, until my partner found out why I was so tired.'],
    ],
  },
  {
    content: "Green month. By 0.4%, but I'll take it.",
    threads: [['Beats my month by 6%.'], ['A win is a win.']],
  },
  {
    title: 'Three questions before every trade',
    content:
      "1. Where am I wrong?\n2. What does that cost me?\n3. Would I take it again tomorrow?\n\nIf I can't answer all three, I close the app.",
    threads: [
      ['Number 3 just closed two of my positions.', "Sorry! Or you're welcome."],
      ["I'd add: am I bored?"],
    ],
  },
  {
    content: 'Moved all my stops up. Come and get me.',
  },
  {
    content: 'Can someone explain that {coin} candle? 6% up in a minute and straight back down.',
    chart: 'spike',
    threads: [
      ['Someone market bought into an empty book. Happens.'],
      ['my TP got filled right at the top so no complaints here', 'so it was you!!'],
    ],
  },
  {
    title: 'A year of copying others',
    content:
      "Started with $2,000 and four leaders. Two are gone, one's flat and one made up for the rest. Look at drawdown first, profit second.",
    threads: [
      ['How did you split it?', '$500 each. Would do it the same way again.'],
      ['Did you drop the two or did they quit?', 'One stopped leading, the other I cut at -20%.'],
    ],
  },
  {
    content: 'Sold the rest of my {coin}. Nothing wrong with it, I just need a new roof.',
    threads: [["Best use of profits I've seen on here."], ["Roofs don't draw down."]],
  },
  {
    title: 'BTC dominance',
    content:
      "Highest it's been in months. As long as it's climbing I'm leaving the small caps alone.",
    threads: [["wish I'd read this before buying three of them"]],
  },
  {
    content:
      'Weekend rule: no new positions from Friday evening to Monday. Has saved me more than any indicator.',
  },
  {
    content:
      '{coin} alert woke me up last night. Looked, did nothing, went back to sleep. Progress.',
    threads: [['Next step: an alert that lets you sleep.']],
  },
  {
    title: 'Moved to spot for good',
    content:
      'Two years of futures: +9% total and a lot of grey hair. Spot only now. Same ideas, none of the alarms at 3am.',
    threads: [
      ['Do you miss shorting?', 'I miss the idea of it. Not the results.'],
      ['+9% after two years of futures puts you ahead of most people tbh'],
    ],
  },
  {
    content:
      "Open interest on {coin} doubled in a few days and price hasn't moved. Something's gotta give.",
    threads: [['Up or down?', "If I knew, I'd be on a boat."]],
  },
  {
    content:
      'Joined the Grand Prix on day one, was 12th for an hour, now 431st. Having a great time.',
    threads: [['I was 9th! For about four minutes.'], ['See you in the 400s.']],
  },
  {
    content: 'Bought {coin} at support, support left. Small loss, on to the next.',
  },
  {
    title: 'How do you size your trades?',
    content:
      'I risk half a percent of the account per trade. A friend of mine just uses the same amount for everything and sleeps fine. What do you do?',
    threads: [
      ['Same amount every time. No calculator needed.'],
      ['1%, max three open at once'],
      ['By feel. Yes, I know.', "At least you're honest about it."],
    ],
  },
  {
    content: 'First day trading fixed size with no leverage. Weirdly relaxing.',
  },
  {
    content: "Whoever just market bought that much {coin}: hope you know something we don't.",
    threads: [['Fat finger. Trust me, it happens faster than you think.']],
  },
  {
    title: 'Two accounts, less drama',
    content:
      "One exchange for what I hold, one for what I trade. Since I split them I've stopped panic selling my long-term bags over one bad afternoon.",
    threads: [
      [
        'Doing this today. Separate exchanges or just subaccounts?',
        'Separate exchanges. Takes longer to log in, which is the point.',
      ],
    ],
  },
  {
    content: '{coin} back above the 200 day. I know, I know. But still.',
    chart: 'breakout',
  },
  {
    content: 'My leader has gone flat. Copying someone patient is an education.',
    threads: [
      ["Mine's been in one position for nine days. I check it every hour. Pretty sure he doesn't."],
    ],
  },
  {
    title: 'Reading list?',
    content: 'Done with the usual risk and psychology books. What actually changed how you trade?',
    threads: [
      ['My own trade history. Brutal book, bad ending.'],
      [
        'Anything about poker. Same mistakes, better stories.',
        'Good shout, never thought of that.',
      ],
    ],
  },
  {
    content: 'Limit on {coin} missed by two ticks. Of course it did.',
    threads: [['And then it ran without you?', "Up 5% since. I'm fine. I'm fine."]],
  },
  {
    content: 'Went from the 1m chart to the 4h. Same coins, different life.',
  },
  {
    title: 'What a drawdown feels like',
    content:
      "On paper 15% is nothing. Six losses in a row in, it's a lot. I dropped to quarter size until I had ten good trades behind me.",
    threads: [
      [
        'Thanks, needed this. Loss number five for me today.',
        'Take tomorrow off. The market will still be there.',
      ],
    ],
  },
  {
    content: 'Set the alert, closed the laptop, went for a run. {coin} can wait.',
  },
  {
    content: 'Any reason for the volume on {coin}, or is it just one big order getting sliced up?',
    threads: [['looks sliced to me, same size every 40 seconds']],
  },
  {
    title: 'Fees, again',
    content:
      'Added up last month: 212 trades, +3.1% before fees, +0.9% after. Switched to limit orders and half as many trades.',
    threads: [['212 trades?? When do you eat', 'Between trade 97 and 98.']],
  },
  {
    content:
      "Seven green days in a row. This is usually where I do something stupid, so I'm stopping here.",
  },
  {
    content: 'Hedged my {coin} over the weekend once. Cost me a coffee, saved me a headache.',
  },
  {
    title: "If you're starting today",
    content:
      "Trade the smallest size your exchange allows for three months. You'll make all the mistakes anyway, might as well get them cheap.",
    threads: [['Started last week, lost $11, learned a lot.', "Best deal you'll ever get."]],
  },
  {
    content: 'Out of {coin} at breakeven after nine days. Boredom is a cost too.',
  },
  {
    content: 'Nice squeeze on {coin} just now. Watched from the sidelines with popcorn.',
    chart: 'breakout',
    threads: [['I was the popcorn.']],
  },
  {
    title: 'My stop is my best friend',
    content:
      'Stopped out 31 times in a year and hated every single one. The 32nd saved the account.',
  },
  {
    content: 'Rebalanced: half BTC, a quarter ETH, a quarter dry powder. See you next month.',
    threads: [["What's the powder waiting for?", 'For everyone here to be miserable.']],
  },
  {
    content: 'Explained leverage to my mum. "So you borrow money to be wrong faster?" Yep.',
    threads: [['Can I copy your mum?'], ['framing this']],
  },
  {
    title: 'Grid bots in a trend',
    content:
      'Ran one on {coin} for five weeks. 190 small wins, then price left the grid and I gave it all back in one afternoon. Next one gets a stop below the bottom line.',
    threads: [['Same story with a tighter grid: 400 wins, one afternoon.']],
  },
  {
    content: 'lost my phone for two hours. best trading session this month',
  },
  {
    content: 'Does a bull flag still count if I had to tilt my head to see it?',
    chart: 'flag',
    threads: [['Only if you also squint.']],
  },
  {
    title: 'An honest look at my win rate',
    content:
      '37%. Used to be embarrassed about it. But my average win is three times my average loss, and that pays the bills.',
    threads: [['Longest losing streak?', 'Eleven. Would not recommend.']],
  },
  {
    content: 'Withdrew some profit for the first time. Feels a lot more real on a bank statement.',
  },
  {
    content: 'Every time I say "just a scalp" I end up a long-term investor.',
    threads: [['Still holding a scalp from two years ago.']],
  },
  {
    title: 'Correlation is not your friend',
    content:
      'Thought I had five positions. Then BTC dropped 4% and it turned out I had one, five times the size.',
    threads: [['This should pop up whenever someone opens a third altcoin long.']],
  },
  {
    content: 'Does anyone actually use Ichimoku? My screen looks like a weather map.',
    threads: [['Just the cloud. I turn the rest off.', 'wait you can do that??']],
  },
  {
    content: "Paid for my holiday with {coin}. Please don't double while I'm at the beach.",
  },
  {
    title: 'Keeping a journal, month four',
    content:
      'I log why, how much and how I felt. Turns out the last column is the useful one: "annoyed" lost money 14 times out of 16.',
  },
  {
    content: 'The market gave me exactly what I asked for. Should have asked for something else.',
  },
  {
    content:
      "What fee tier is everyone on? I'm two million in volume away from the next one, so: never.",
  },
  {
    title: 'When I add to a position',
    content:
      "Only if it's in profit, only once, and only when the first half already has its stop at entry. Everything else was hope with extra steps.",
  },
  {
    content: 'My {coin} bag is so old it could go to school.',
    threads: [['Mine just asked for the car keys.']],
  },
  {
    content:
      'Three exchanges, three different wicks on the same {coin} candle. Check which price your stop triggers on.',
  },
  {
    title: 'Tried trading on a train',
    content:
      'Tunnel. Signal. Tunnel. By the time the order went through I was in a different city and the trade was in a different trend. Never again without a stop on the exchange.',
  },
  {
    content: 'Took the loss, made dinner, forgot the loss. In that order.',
  },
  {
    content: "If {coin} closes above this line I'm a genius. If not, I never drew it.",
    chart: 'range',
  },
  {
    title: 'Stablecoins are a position too',
    content:
      "Half my account has been in stables for weeks and I keep apologising for it. Why? It's the only half that's never kept me up at night.",
  },
  {
    content: 'Anyone else more nervous in profit than in a loss?',
    threads: [['Always. A loss is done, a profit can still disappear.']],
  },
  {
    content: 'Deleted all the drawings on my chart. Turns out there was a price under there.',
  },
  {
    title: 'Copying with a small account',
    content:
      "With $300, some of my leader's positions come out too small and get skipped. Over two months that cost me about 1.5%. Worth knowing before you compare results.",
    threads: [['That explains my numbers, thanks!']],
  },
  {
    content: 'Sold {coin}. It may now pump.',
    threads: [['Thank you for your service.']],
  },
  {
    content: 'Twelve tabs open, one trade a week.',
  },
  {
    title: 'R:R on paper vs real life',
    content:
      'My plans say 3:1. My history says 1.4:1, because I close the winners by hand. So the problem is sitting in front of the screen.',
  },
  {
    content:
      "A friend's been copying my trades by hand for a month. We're still friends, but he's stopped buying lunch.",
  },
  {
    content: "PSA: check your stop is still there after you change your size. Mine wasn't.",
  },
  {
    title: 'What I look at first',
    content:
      'The weekly chart, then my calendar, then my mood. If two out of three are a mess, I go read a book.',
  },
  {
    content: 'Bought the dip. Met the dip of the dip.',
  },
  {
    content: 'anyone here taken a full month off? thinking about it, bit scared of it tbh',
    threads: [
      ["Did it last year. Week one is awful, by week four you've forgotten your password."],
    ],
  },
  {
    title: 'Backtests and me',
    content:
      "Had a strategy that made 80% on old data and 2% on new data. I'd tweaked it 40 times, so by the end it knew the past by heart and nothing else.",
  },
  {
    content: "{coin} looks strong, which worries me, because I also think that when it doesn't.",
  },
  {
    content: 'First time in the top half of a league. Telling everyone, including the postman.',
  },
  {
    title: 'My rule for tips',
    content:
      "When someone tells me about a coin I wait ten days. Nine times out of ten there's nothing left to decide.",
  },
  {
    content: 'Best indicator I know is my own urge to post a screenshot. Top is in.',
    threads: [['please keep posting them, it helps us all']],
  },
  {
    content: 'Hid my PnL and just look at the chart now. Why did nobody tell me this sooner?',
  },
  {
    title: 'Losing less is a skill',
    content:
      'Compared my last two years: same number of winners, about the same size. The whole difference is the five worst trades. Got rid of three of those just by not trading after a loss.',
  },
  {
    content: 'Long {coin}, short on patience.',
  },
]
