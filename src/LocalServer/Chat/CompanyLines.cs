using static Veltrane.LocalServer.ChatMood;

namespace Veltrane.LocalServer;

/// <summary>What made-up companies write to players, a line each.</summary>
static class CompanyLines
{
    static readonly Dictionary<ChatMood, string> english = new()
    {
        [Greeting] = """
            Evening! How is your side of the canal?
            Hello! I was just thinking of you.
            Hi! The kettle is on, come in.
            Good to hear from you!
            Hey! Are you on duty tonight too?
            Hello, neighbour. Quiet night so far.
            Hi there! Mind the fog on the bridge.
            Oh, hello! I nearly dropped my lamp.
            Evening. Two lamps out, otherwise fine.
            Hi! Did you see the moon just now?
            Hello! We have just docked.
            Hey, long time no see!
            Hello hello. The night shift salutes you.
            Hi! Give me a second, the cat is on the radio.
            Good evening! You're up late.
            Ahoy! Everybody still dry over there?
            """,
        [Thanks] = """
            You're welcome!
            Any time. You would do the same.
            No need to thank me.
            My pleasure. Bring biscuits next time.
            Don't mention it!
            That's what neighbours are for.
            Glad it helped!
            It was nothing, really.
            We'll call it even for the umbrella.
            You can pay me in tea.
            Happy to! Just say when you need more.
            Thank you, too.
            Aw. I'll tell the crew, they'll be proud.
            Always. Now get some sleep.
            """,
        [Question] = """
            Good question. Ask me after the tide.
            Yes! Well, probably.
            I'd say no, but I've been wrong all week.
            Let me look it up and come back to you.
            Ask the harbour master. He knows everything.
            Only on Thursdays, I think.
            Hm. What would Maren do?
            I'm in, if there is tea.
            Not before midnight, sorry.
            Ranger in front, healer behind. Works for me.
            Save your quartz. That's all I know.
            Maybe! Give me an hour.
            Honestly? No idea.
            Of course. Same place as always?
            I tried that once. We still find glass.
            Sure. Who else is coming?
            I would train the squad first.
            Depends. How big was the crab?
            """,
        [Emoticon] = """
            Ha! That's the face I make at dawn.
            That one is my favourite.
            You're in a good mood!
            I need that sticker.
            Same here.
            I showed it to the crew. They want more.
            Says it all, really.
            Now I'm laughing on duty. Thanks.
            Is that Hob? It looks like Hob.
            I feel understood.
            Exactly.
            A whole report in one picture.
            Careful, or I'll start, too.
            """,
        [Other] = """
            Understood.
            I was about to say the same.
            Sounds like a good night.
            Oh no. And then?
            We had that last week. It gets better.
            Same here. The rain doesn't stop.
            Count me in.
            Well done! Really.
            I'll keep a lamp on for you.
            Fine by me. See you at the crane.
            My crew says hello.
            Then let's hope for a calm sea.
            Noted. In pencil, but noted.
            You always have the best stories.
            Hold on, somebody is at the door.
            That calls for cake.
            I'd have bet on the other lane.
            Take care out there!
            I'll think about it on my round.
            Slow and steady, that's how we do it.
            If you say so!
            Tell me more when the shift is over.
            Right. One more stage, then bed.
            Good plan. What could go wrong?
            The tram is late again, by the way.
            Leave some for the rest of us!
            I've just told the cat. She agrees.
            Lucky you!
            We'll manage. We always do.
            Then I'm off to the roof. Talk later!
            Remind me of that tomorrow.
            All quiet here, for once.
            It's the fog. Everybody says so.
            I knew it!
            That's the spirit.
            Write that down for the newspaper.
            And I thought my night was long.
            Let's do that at the weekend.
            Good. I was a little worried.
            """,
    };

    static readonly Dictionary<ChatMood, string> korean = new()
    {
        [Greeting] = """
            안녕하세요! 그쪽 운하는 어때요?
            안녕하세요, 마침 생각나던 참이었어요.
            어서 와요! 물 끓이고 있었어요.
            반가워요!
            안녕! 오늘 밤도 근무예요?
            안녕하세요, 이웃님. 아직은 조용하네요.
            안녕하세요! 다리 위 안개 조심하세요.
            앗, 안녕하세요! 등불 떨어뜨릴 뻔했어요.
            좋은 저녁이에요. 등이 두 개 나갔지만 괜찮아요.
            안녕하세요! 방금 달 보셨어요?
            안녕하세요! 이제 막 정박했어요.
            와, 오랜만이에요!
            안녕하세요. 야간 근무조가 인사드립니다.
            잠깐만요, 고양이가 무전기 위에 앉았어요.
            좋은 밤이에요! 늦게까지 깨어 계시네요.
            여어! 거긴 다들 안 젖었어요?
            """,
        [Thanks] = """
            별말씀을요!
            언제든지요. 저라도 도와주셨을 거잖아요.
            고맙긴요.
            천만에요. 다음엔 과자 가져오세요.
            신경 쓰지 마세요!
            이웃 좋다는 게 뭐겠어요.
            도움이 됐다니 다행이에요!
            정말 별거 아니었어요.
            지난번 우산이랑 비긴 걸로 해요.
            차 한 잔이면 돼요.
            또 필요하면 말만 하세요.
            저도 고마워요.
            대원들한테 전할게요. 뿌듯해할 거예요.
            언제나요. 이제 좀 주무세요.
            """,
        [Question] = """
            좋은 질문이네요. 물때 지나고 다시 물어봐 주세요.
            네! 음, 아마도요.
            아닐 것 같은데, 이번 주엔 계속 틀렸어요.
            찾아보고 알려드릴게요.
            항만장님한테 물어보세요. 다 아세요.
            목요일에만 될걸요.
            흠. 마렌이라면 어떻게 했을까요?
            차가 있으면 갈게요.
            자정 전에는 어려워요, 미안해요.
            앞에 레인저, 뒤에 힐러. 저는 그걸로 돼요.
            쿼츠는 아껴 두세요. 제가 아는 건 그것뿐이에요.
            글쎄요! 한 시간만 주세요.
            솔직히요? 전혀 모르겠어요.
            물론이죠. 늘 보던 데서요?
            한 번 해 봤는데 아직도 유리 조각이 나와요.
            좋아요. 또 누가 와요?
            저라면 소대부터 훈련하겠어요.
            게가 얼마나 컸는지에 따라 다르죠.
            """,
        [Emoticon] = """
            하하! 새벽의 제 얼굴이네요.
            그거 제가 제일 좋아하는 거예요.
            기분 좋으신가 봐요!
            저도 그 스티커 갖고 싶어요.
            저도요.
            대원들한테 보여 줬더니 더 보내 달래요.
            그 한 장이면 다 설명되네요.
            근무 중에 웃었잖아요. 고마워요.
            그거 홉이에요? 홉 닮았는데.
            이해받은 기분이에요.
            바로 그거예요.
            그림 한 장으로 보고서 끝.
            조심하세요, 저도 시작합니다.
            """,
        [Other] = """
            알겠습니다.
            저도 막 그 말 하려던 참이에요.
            좋은 밤이 되겠네요.
            저런. 그래서요?
            저희도 지난주에 그랬어요. 곧 나아져요.
            여기도요. 비가 그치질 않네요.
            저도 끼워 주세요.
            잘하셨어요! 정말로요.
            등불 하나 켜 둘게요.
            좋아요. 크레인 앞에서 봐요.
            대원들이 안부 전해 달래요.
            바다가 잔잔하길 빌어요.
            적어 뒀어요. 연필로지만요.
            이야기가 늘 재미있어요.
            잠깐만요, 누가 문을 두드려요.
            그럼 케이크를 먹어야죠.
            저라면 반대쪽에 걸었을 거예요.
            밖에선 조심하세요!
            순찰 돌면서 생각해 볼게요.
            천천히 꾸준히, 그게 저희 방식이에요.
            그렇다면야!
            근무 끝나면 더 들려주세요.
            좋아요. 한 판만 더 하고 자요.
            좋은 계획이네요. 별일 있겠어요?
            그나저나 전차가 또 늦어요.
            저희 것도 좀 남겨 주세요!
            고양이한테 말했더니 동의한대요.
            부러워요!
            해낼 거예요. 늘 그랬잖아요.
            그럼 옥상에 다녀올게요. 이따 봐요!
            내일 다시 말해 주세요.
            여긴 웬일로 조용해요.
            안개 탓이에요. 다들 그래요.
            그럴 줄 알았어요!
            바로 그 자세예요.
            신문에 낼 이야기네요.
            제 밤이 긴 줄 알았는데요.
            주말에 같이 해요.
            다행이다. 조금 걱정했어요.
            """,
    };

    public static string AnswerOf(Company company, ChatMood mood, long message) =>
        company.Pick("chats", (company.IsKorean ? korean : english)[mood].Split('\n', StringSplitOptions.TrimEntries), message);
}
