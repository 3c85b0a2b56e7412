/**
 * Turns blocks of whitespace-separated text into arrays of nicknames once, while the module loads,
 * and exports them by pool along with a set for lookups. The splitter has to stand above the
 * lists, since they call it during loading and a const can't be used before its line has run. It
 * trims first because each block opens and closes with a line break, which would otherwise leave
 * an empty name at both ends; a blank block would still give one empty name, not an empty array. A
 * name therefore can't contain a space, and duplicates are kept. The lookup set takes groups from
 * the usual names by position, so their order matters.
 */
const words = (text: string) => text.trim().split(/\s+/)

/** What traders call themselves, by kind: as many of each, so that no kind stands out in a list. */
const usual = [
  `
  kevin_92 DanielKowal jessiej MarcoPolo tomellis annalena ChrisYoon lucasm Sofiaa nico BenHarper
  olivia_t mattw hannalind Rico paulinedupont jamie81 Stefan_V erik_j mayaaa TheoTheo gabrielm Nadia
  oskar_n thomasvdb carlagomez yusuf Ivana will_c79 elenav PriyaS arjun_r diegomaradonut leila
  Pierre katemc andreas_h SamTheMan robbie_k Femke julian_o MrJansen bigdave juanpa TomaszW hugo_b97
  petrak antonl LivHansen ramonv ZoeMarie viktor camille_r jonasb Dina mikeyt PatrickOBrien
  lisa_marie joaopedro Kirsten alexthegreek Fredrik nunoc MiaMia tariq_h simonsays johnny_b InesF
  marta emilior Giulia danthedentist robertal oldtimerjoe marekk phil_g72 Tessa adrianq HassanM
  elliep MrOConnor karim jules_v DrWeber lena_s95 BrunoT katya brianfromaccounting Henrik noemi_b
  wojtek SaraJ luisfer90 Amelie timh RafaelK clara_w Ozan anders vincem uncle_bob CousinEddie nina_r
  LittleTony Margaux stevie_g theotherdave MissWallace
  `,
  `
  minjunk jihoon_92 SeoyeonPark dohyun yuna_trades JunhoC kimssi jaywon hyunwoo_j TaeyangP eunji
  donghae SungminYoo woojin88 parkjoon jisoo_h choidy boramk SeojunLee inho gunwoo ChulsooK
  yejin0412 byungho MiraeJ taehoon_n hyejiny kyungmin_c JinwooR daeun sangmin_j NamJihoon yoonji
  leejw jaemini KihoonAhn hyunseok yeseul_c zionkang bomin_l DayoungW kangdaero insungp gyuri_
  jungminh Kyuhyun nayoung_b seungm1n Sohee taemin_g YewonD hjpark0903 cho_sy jylim harumoon KenjiT
  yuki_n takumi86 LinhNguyen minhtran duc_pham WeiJie xiaoming KelvinNg ahmadr siti budisantoso
  dewi_p bagus CarlodelaCruz jomar_v nattapong PloyS somchai meilin_l JasonTan hiro_k91 sakura_i
  Daichi joonie hana_y eunwooc SejinK ohjinhyuk hongsy Shinbi sunnyyoo jae_in_LA DannyOh ryush
  jeongho_b minseo seokjin_a HanRiverKim yangssi munsul gahyun0727 baekho WonbinG dongwookh doyoon_f
  moonjs nguyenvana TuanAnh rina_s
  `,
  `
  BoughtTheTop soldtooearly onemoredip rektagain WenLambo stillholding ExitLiquidity buyhighselllow
  PaperHandsPete diamondham DownBadDave liquidated_twice mywifeknows NotAnAdvisor wickcatcher
  fomosapiens BagholderInc rip_my_margin SirDumpsALot green_candles thistimeitsreal OnlyUpPls
  stophuntvictim longedthetop ShortedTheBottom feedonor hopiumdealer copium_addict JustOneMoreTrade
  lostmykeys nostopnolife pooorbutearly ramen_until_ath CaptainHindsight brokebyfriday usdtandchill
  FundingFeeVictim almostretired TrustMeBro pricedin moonsoon TheDipKeepsDipping slippagesally
  revengetrader LunchMoney deadcatbouncer wen_moon_ser MarginCallMaybe dumbmoney chartastrology
  LineGoesUp oops_i_shorted LeverageLarry earlyorwrong gm_every_day NgmiProbably wagmiornot
  HODLmyBeer sellwall_steve fatfinger ItsOnlyMoney wickedcandle zerosumgary BullishOnNaps
  altsatemyrent PumpItLouder neverselling rugged_once InItForTheTech sideways4ever RektangularRick
  cantstopscrolling athorbust volumevampire HedgehogFund shitcoinsommelier JpegCollector
  lambo_on_layaway tptoosoon BreakEvenSoon gasfeewidow whalefood ImFineThisIsFine checkthechart
  LowkeyLiquid satsforcats scamwick BidAskAndPray panicbutton pls_no_dump GreenByMonday bart_pattern
  notsellingmum AverageDownAndy coinflipper 100x_or_ramen TopSignal inverse_me MaxPain
  `,
  `
  sleepless_again calmwaters LazySundays overthinker slowandsteady JustVibing tireddad patience_pays
  halfawake NoRush quietlygreen mondayblues SlightlyOptimistic grumpybeforenoon stilllearning
  TakeItEasy nervouswreck luckyme mellow Fresh_Start outofoffice insomniac_3am HappyEnough
  barelycalm coffeefirst NoDramaPlease zenish stayhumble onedayatatime BackAgain hellodarkness
  almostthere RatherBeSailing dreamy lostinspreadsheets GoodEnough peaceofmind earlybird
  NightShiftNurse onestepback mildpanic HopefulHank bored_at_work fingerscrossed keepitsimple
  nevermondays TheQuietOne breathein just_browsing easydoesit SundayDriver wideawake noworriesm8
  cautiouscat SecondThoughts lateforlunch mostly_harmless ItIsWhatItIs onabreak trusttheprocess
  deepbreaths SlowLiving whateverworks calmerthanyou OffTheClock itscomplicated gentlegiant
  QuitMyJob tooold4this rainydays nofilter PleaseHold curious_c serenitylater moodswings LessIsMore
  homebody stillhere imjustagirl SeenItAll firsttimer daydreamer unbothered soitgoes ThinkTwice
  goodnightall steadynerves NotInAHurry lunchbreak sorryimlate wishfulthinking littlebylittle
  HeadInTheClouds bestefforts hereforthecomments smallwins NapQueen quietstorm introvert_inc Hangry
  `,
  `
  jamsil_ant seoulmike BusanBoy gangnamdad mapobridge jejuwind haeundae DaeguHeat hongdaenights
  lisbon_calling BerlinKid texastea brooklyn99cents MiamiNights kyotorain osaka_dave DubaiDreams
  hanoihustle saigonsam nairobian LagosBoy capetownie northernlad GlasgowKiss dubliner leedstilidie
  Cardiff_City bavaria viennacalling ZugLife alpenglow MilanoCentrale forzanapoli istanbullu
  ankarali WarsawWalker pragueguy oslofjord Stockholmare malmoe helsinkian tallinn_tom RigaBlack
  balkanexpress athensbynight WindyCity milehigh SeattleRain justanohioguy toronto_raps MapleSteve
  vancouverite carioca_rj Paulistano bogotano limeno bsas_trader BaliDays jakartanights manilaboy
  cebubreeze PenangFood singapura KLkid hkharry taipei101floors Sydneysider melbournecoffee KiwiKate
  perthling outbackjack incheon_arrivals SuwonMan ilsanlake bundangmom pangyodev YeouidoLunch
  itaewon_freedom sokchosea gwangjuguy SungsimdangLine mumbaikar bangaloredev DilliWala karachi_kid
  lahori tashkentcity almatyapple ParisMetro9 lyonnais bordeauxrouge BrusselsWaffle gentenaar
  rotterdammert Utrechter valenciano sevillista tripeiro madeira Reykjavik TexanInTokyo yorkshiretea
  `,
  `
  surfer_rob climbingclara vinyljunkie RoadCyclist 42km SundayLeagueStriker trailrunner
  chessnotcheckers bassplayer DrummerInTheBack gonefishing GardenGnome knitwit doubleshot
  HomeBrewHank 35mmfilm clay_and_kiln sudokumaster DiscGolfDad kayaker skateordie PingPongChamp
  nightfisher boardgamenight sourdoughsue VespaRossa campervanlife tenniselbow oldsynths
  PixelPainter guitarsolo ippon allotmentking stargazer_k Freediver downwarddog salsanights ER_nurse
  trucker4life NightPorter mathteacher dentalfloss TaxiTony bakersdozen ThePostman plumberpete
  WiredElla copilot_left sous_chef LawyerUp farmhand BusDriverBob phddropout labrat WeldingWill
  latteart devops_on_call RootAccess nursejay bookkeeper MeasureTwice brokestudent RetiredAt61
  archi_student soundcheck TheLibrarian gymrat deadliftdeb backstroke HikerMike pistevirgin
  GoofyFoot birdwatcher papercranes CrosswordCarol clickykeys legoluke ModelTrains animeaddict
  KpopDad retrogamer Rubik_sub20 riverrat_poker OneHundredEighty golfonfridays fantasyleague
  ScubaSteven shuttlecock dronepilot astrophotos motogp46 F1Sundays saxophone ChoirBoy pickacard
  metaldetecting thriftshopper nightwaiter QuantByNight mk_photo weekend_dj
  `,
  `
  mycatisrich CorgiButt hamster_wheel goodboyrex OctopusArms honeybadger tabbycat LazyPanda
  threepugs catdad wombat_combat GoldenRetriever turtlepace nightowl_s RedSquirrel orca_pod moosejaw
  TheRealPenguin capybara_chill shibainmypants tinyelephant BlackCat09 beagle_mom foxinabox
  SlothMode llama_glama ducksinarow gecko_k sealionheart Dachshund hedgehoging parrot_talks bigfish
  bullterrier BearWithMe kiwibird rhino_skin ottersholdhands LoneWolfish rabbithole grizzly_a
  poodleskirt whalewatcher KoalaTea catnapper crowfunding goatfarmer OldDonkey budgie72 sharkbait
  coldfrog MrMeow velociraptor_v raccoonhands puppy_love kimchijjigae pizzaforbitcoin TwoSugars
  avocadoh noodle_soup SaltyCaramel tteokbokki flatwhite Extra_Cheese bananabread pho_real ChiliOil
  garlicbread mintchoco_yes MatchaLatte hotdogwater oatmilk dumpling_d SojuSunday picklejar
  cinnamonroll BurntToast sushigo icedamericano lemonsqueezy MeatballSub gimbap_roll peanutbutter
  olive_oil FriedChickenKing mangosticky TunaMayo pretzellogic biscuits_n_tea brisket_b HalfPint
  espresso_martini ramyeonat2am SpringRoll potatogang hummusapien
  `,
  `
  0xmaya sjk0214 mk_fx qwertz asdfgh zzang momo hyun9 jpr_ tk421 lucky7 Nord xoxo_d vvolf dkfjsl
  rgb_ ooops nn_trade R2D3 kbj77 abcd1234 pjh_ zerozero ayo_ddd yolo_m ssss4 Mrrr wavy hmm_ok d4n1el
  b0b_ lhw0509 bluee oneoneone gogogo hahaha jjjay KSH_88 noname4 idk_man someone_else usernametaken
  thisonewasfree asdf_qwer xx_dan_xx _moon_ _jin_ noah__ __ava IIlIIl TTTrader user_not_found
  nickname__ mynameis dont_ask_me 777jack Number9 seven11 eightball K_O_Y p_a_u_l mrnobody
  anonym anon_ymous Nemo JustJ theguy who_me gg_ez afk_brb lol_no n1ckname Skrrt dododo papapa
  lalaland bebop Tuktuk zigzag_z hocuspocus pingpong Kaboom tiktak humdrum wobble fizz_buzz Blorp
  kek_w ohnoo yesss_ hoho25 bang9 ddalgi wooooo haaaan Iceee OKOKOK nopenope yup_ Zzzzz eeeasy
  `,
  `
  trendrider SwingKing scalp_or_die macro_mike gridlock BreakoutBen fib_fanatic volumeprofile
  OrderBlock dcaforever deltaneutral RSIdivergence thetagang BollingerDan marketmaker_m candlereader
  PatternDay longonly short_seller_s carrytrade sma200 MeanReversion liquidityhunter ichimokucloud
  risk1percent SpotOnly perpetualmotion basis_points VWAPvince oddlot satoshisbarber hodler2017
  GenesisBlock coldwallet ledgerinthefreezer NodeRunner lightningrod halvingbaby proofofnap
  gwei_too_much DefiDegen airdrophunter stakingsteak miner_in_the_garage TwelveWords blockbyblock
  ethmaxi solsister dogefather22 XRParmy_dad adaholder memecoinmom BTCdad stacksats21 altseason2021
  bearmarketbaby Cycle4 survivor_2018 cryptowinter Nonce seedphrase hashrate_h MerkleTree forkedup
  mempool smartmoney_not GoldBugSon stockguy_lost_here fxrefugee exbanker HedgeYourBets
  tradesfrombed marketopen_9am dayjobtrader DualMonitors sixscreens tradingview_addict alerts_on
  PineScripter excelwarrior backtested_b papertrading FirstMillion slowmoney compounder
  EightPercentADay_lol patientcapital tinyaccount smallfish 5dollaraday fromzero_again roadto10k
  RoadToOneBTC financialfreedumb earlyretirement quietprofit stoploss_saint takeprofit riskmanager
  `,
  `
  [GG]Mortis DarkVoid_ xXsniperXx Kratosaurus [ANT]jaehoon ShadowMonk nightcrawler99 silentbob_
  Valkyrja dragonborn_d PhantomTrades captain_nemo [KR]Haru stormtrooper_miss Zeltron lordoftheraves
  Ghost_of_98 [LFG]rudi NeoTokyo redpillblues mad_max_pain TheDukeOfHazard Merlin_
  agent_orange_juice doctor_maybe [MOD]not_really obi_wan_cannoli frodo_bagholder gandalf_the_green
  SherlockHomies CountCashula bat_mom LadyMacdeath zorro_at_night KingArthurDent princess_no_mono
  baron_von_loss sirloin sancho_panda DonQuixotrade el_jefe_ queen_b_ TinyTerminator robocoop
  laser_eyes_larry cyberpunk_granny Maverick_G goose_was_right CaptainObvious LunaMoth novastar_
  cometchaser Orion_Belt blackhole_sun deepfield saturnreturns ApolloEleven astronaut_snack
  lowearthorbit Eclipse_E MarsOrBust northwind_ RiverStone autumnleaf snowblind thunderstorm_kr
  Wildfire_W tidalwave_ EverestBase oldoak bluelagoon desertrose_ goldenhour_ fogbank PolarNights
  sandcastle_ driftwood_d MossAndStone sunnyspells cloud9ish wintermute_k raincheck_ firstlight
  firefly_f marble_m velvetrope copperpot brassmonkey Tungsten paperplane_ redballoon OldRadio
  typewriter_t looseends umbrella_e secondhandbook
  `,
].map(words)

/** They use nearly the whole length that a nickname may have. */
const long = words(`
  SellsTheBottomEveryTime ProfessionalBagHolder_ my_wife_thinks_its_gone_ TheLastBullOfWallStreet
  i_should_have_sold_in_may DoNotCopyMyTrades_Please waiting_for_altseason_ SomeoneStopMeFromTrading
  three_kids_and_a_mortgage LiquidatedInTheShower_ grandmas_favourite_trader
  NeverTradingAgain_Again_ one_day_i_will_be_green MaximilianVonHohenfels_ left_my_laptop_in_the_cab
  BuyTheRumourCryTheNews_ always_five_minutes_late TheAccidentalMillionaire my_therapist_said_hodl
  CryptoForMyRetirement_67 still_waiting_for_my_exit AlexanderTheMediumTrader
  professional_overthinker FormerlyKnownAsRich_ sorry_mum_i_bought_more ConstantinaPapadopoulou_
  two_coffees_and_one_chart WorksFineOnMyMachine_BTC hodling_since_high_school ChristopherFromTexas_
  please_go_up_a_little_bit TheManWhoSoldAt3000_ sleeping_through_the_dip ask_me_about_my_losses_
  MyBrotherMadeMeBuyThis candles_are_for_birthdays NotYourKeysNotYourCheese weekend_warrior_of_wicks
  JustHereToReadTheComments every_coin_but_the_right_ KeepsMovingHisStopLoss
  VolatilityIsMyMiddleName_ AccidentalLongTermHolder patiently_waiting_for_it
`)

/**
 * Each block becomes its own inner array, so this has the same two-level shape as the usual names,
 * here with five groups. A space always ends a name: 한강물온도 손절못하는남자 gives two entries, and a phrase
 * meant as one name has to be written without spaces, as in 새벽4시차트. Entries made of digits, such
 * as 777, stay strings. Nothing here feeds the set of telling names, even where a name mentions a
 * place: 부산사나이 is absent from that set, while BusanBoy from the usual names is in it.
 */
const korean = [
  `
  잠실개미 존버중독자 물린지3년차 퇴근후차트 반포자이가자 월급은코인으로 고점판독기 저점매도장인
  한강물온도 손절못하는남자 익절은항상옳다 풀매수김대리 박과장의부업 새벽4시차트 물타기장인
  불타기전문가 코인하는치과의사 마누라몰래 적금깬남자 퇴직금올인 청산은처음이라 평단낮추는중
  구조대언제와 층간소음매매 구조대기다림 강남가즈아 사토시의손자 비트맥시멀 떡상기원 떡락예언가
  단타치다장투 장투하다화석 본전만오면 본전오면끊는다 코인끊은지3일 영끌의민족 벼락거지탈출
  경제적자유 파이어족지망생 흙수저탈출기 존버는승리한다 우상향믿음 우리집가장 빨간불만보자
  파란불은싫어 눈물의손절 익절요정 수익은짧게 손실은길게 뇌동매매금지 원칙매매 원칙은어제까지
  차트는예술이다 호가창지킴이 세력형님같이가요 고래따라간새우 새우등터짐 개미는뚠뚠 오늘도뚠뚠
  여의도개미핥기 개미지옥 야수의심장 심장이쫄깃 쫄보매매 소액으로천천히 시드30만원 시드복구중
  오백으로일억 백만원의기적 무릎에사서발목에 어깨에팔자 머리에서샀다 상투잡은선비 숏치면오른다
  롱충이 숏충이아님 양방물림 펀비거지 수수료기부천사 레버리지그만 백배는무서워 현물이편하다
  두발뻗고잔다 매매일지쓰는남자 손익비1대3 승률은반반 김프먹는하마 알트는사랑 밈코인수집가
  에어드랍헌터 스테이킹할배 채굴기팔아요
  `,
  `
  김민준 지후아빠 서연맘 도윤이삼촌 하준이네 유나 준호 박대리 이과장 최부장님 정선생 김사장
  황금손윤지 은지 동해물과백두산이 성민 우진아빠 지수 보람찬하루 인호형 건우 미래 태호 병호삼촌 혜진
  경민 진우 다은 상민 남실장 윤지맘 재민 기훈 현석 예슬 시온 보민 다영 강대로 규리 정민 나영이 승민
  소희 태민 예원 조서방 임여사 하루 수빈 민서 석진 오진혁 홍실장 신비 써니 재인 대니오 류선장 정호
  문소장 가현 백호 동욱 도윤 문정수 송사리 막내이모 큰고모 둘째아들 외동딸 세아이아빠 쌍둥이아빠
  딸바보 아들셋맘 결혼3년차 예비신랑 예비역병장 말년병장 복학생 취준생 대학원생살려 공시생탈출
  신입사원 만년대리 이직준비중 퇴사하고싶다 프리랜서k 야간근무자 택시드라이버 배달의기사 약사언니
  김간호사 물리치료사 목수박씨 빵집사장 카페사장 치킨집예정 개발자a 코딩노예 디자이너정 수학쌤
  체육쌤
  `,
  `
  해운대갈매기 부산사나이 대구사과 광주무등산 제주한달살이 속초바다 강릉커피 전주비빔밥 수원왕갈비
  인천상륙 일산호수 분당사는곰 판교개발자 여의도점심 마포대교북단 홍대입구9번 성수동백수
  연남동고양이 망원동주민 강남역11번 신림동고시생 노원구불주먹 목동아재 송파구민 동탄맘 광교산
  한강뷰는꿈 울산고래 포항물회 여수밤바다 통영꿀빵 춘천닭갈비 원주사람 청주공항 천안호두
  세종시공무원 창원공단 진주냉면 도쿄사는한국인 호주워홀러 베를린유학생 하노이주재원 뉴욕새벽반
  캐나다이민3년 두바이김씨 판다곰 아기상어 북극여우 졸린고양이 고양이두마리 강아지세마리
  웰시코기엉덩이 시바견주인 치즈냥이 삼색이집사 츄르도둑 거북이걸음 느린달팽이 부엉이 새벽부엉이
  참새방앗간 까치까치 두더지 너구리한마리 다람쥐볼 수달이좋아 펭귄걸음 돌고래 멸치대가리 문어발
  금붕어기억력 토끼와거북이 호랑이연고 용띠88 말띠아줌마 김치찌개 떡볶이먹자 민초단장 평양냉면파
  부먹찍먹 치킨은살안쪄 아아한잔 얼죽아 삼겹살데이 소주한잔 막걸리한사발 붕어빵세개천원 호떡
  계란말이 참치마요 순대국밥 국밥한그릇 마라탕중독 탕후루 고구마말랭이 귤까먹는중
  `,
  `
  오늘도평화롭게 아무생각없음 그냥그래 나쁘지않아 집에가고싶다 월요일싫어 금요일만세 주말언제와
  잠이보약 불면증환자 한숨만나와 웃으면복이와요 행복은가까이 느리게걷기 천천히가자 급할거없다
  마음비우기 평정심 멘탈갑 유리멘탈 멘탈수련중 명상하는남자 긍정의힘 될대로되라 어떻게든되겠지
  내일은내일의해 다시시작 초심으로 초보입니다 배우는중 눈팅만3년 소심한a형 집돌이 집순이
  방구석전문가 낮잠이최고 커피없인못살아 칼퇴요정 야근요정 퇴근시켜줘 점심뭐먹지 배고프다
  다이어트내일부터 헬스장기부자 러닝크루 마라톤완주 한라산등반 북한산날다람쥐 캠핑족 차박하는사람
  낚시광 붕어낚시 바다낚시 골프백돌이 당구300 볼링치는날 테니스엘보 탁구왕 배드민턴동호회
  조기축구왼발 수영강습반 필름카메라 기타치는남자 드럼배우는중 피아노학원 바둑두는노인 장기한판
  보드게임 만화책 무협지매니아 야구는기아 게임하다가 겜돌이 서폿장인 정글차이 뽑기망함 닉네임뭐하지
  닉네임없음 아무개 홍길동 무명씨 지나가던행인 지나가는사람 행인1 ㅋㅋㅋㅋ ㅎㅎ ㅇㅇㅈ 가나다라
  하하호호 룰루랄라 뚜벅이 어쩌다어른 어른이 구름위산책 달빛소나타 별헤는밤 바람의아들 첫눈
  봄날은간다 여름이었다 가을전어 겨울왕국민
  `,
  `
  행운의7 럭키세븐 777 돈나무 돈벼락 부자아빠 부자될거야 건물주지망생 조물주위건물주 로또보다코인
  로또4등 복덩이 대박이 금수저아님 황금돼지띠 돼지저금통 티끌모아태산 천리길도한걸음 우공이산
  새옹지마 과유불급 일희일비 무념무상 유유자적 호시탐탐 전화위복 고진감래 인생은한방 인생은두방
  한방은없다 복리의마법 코스피난민 국장탈출 미장하다옴 주식은접었다 선물하는직장인 출근길단타
  화장실매매 엘리베이터단타 회의중매수 부장님몰래 점심시간트레이더 육퇴후매매 새벽반장 미국장열리면
  cpi발표날 금리인하기원 반감기만세 반감기세번째 2017년생존자 이더리움장기 솔라나여름 도지아빠
  비트코인1개 이평선위에서 골든크로스 데드크로스 역헤숄 쌍바닥확인 삼각수렴 추세는친구
  추세선긋는남자 볼밴하단 피보나치 캔들한개 거래량먼저 눌림목 돌파매매 종가베팅 분할매수 분할매도
  손절라인 손절은생명 칼손절 무딘손절 관망도매매다 쉬는것도투자 현금도종목 리스크관리 소소한수익
  커피값벌기 치킨값벌기 월세벌기 기름값만벌자 하루만원 꾸준함이답 꾸준히우상향 복구일기 계좌일기
  1억만들기 10억까지 시즌2
  `,
].map(words)

/**
 * The three pools don't have the same shape: the usual and Korean names are arrays of groups,
 * while the long ones are a single flat array. So nicknames.usual[0][0] is kevin_92, but
 * nicknames.long[0] is already a whole name, SellsTheBottomEveryTime, and a second index there
 * would pick out one letter. The object holds the very arrays built above, not copies, so a caller
 * that sorts or changes one in place changes it for every other importer. Such a change wouldn't
 * reach the set below, which is filled once at load.
 */
export const nicknames = { usual, long, korean }

/**
 * Groups are picked by position alone: the first, the second and, after two skipped places, the
 * fifth, which starts with jamsil_ant. Putting a new group before that one, or reordering them,
 * would load without any error but fill the set with the wrong names, so add new groups at the end
 * or adjust this pattern too. The empty-array defaults apply when a position is undefined; the
 * spread below then adds nothing instead of throwing. Lookups in the resulting set need the exact
 * spelling and case: BerlinKid is found, berlinkid isn't, and neither is ChristopherFromTexas_,
 * which sits among the long names.
 */
const [western = [], asian = [], , , places = []] = usual

/** Names from which one guesses where somebody lives: a flag would contradict most of them. */
export const tellingNames = new Set([...western, ...asian, ...places])
