scene(68, "CUTSCENE_LIFETIME")

music "UI_LOBBY"
place "OFFICE"
tell("Personnel keeps one form in a drawer by itself. It is a single page long, and the line for the end date has been left out.",
    "인사과에는 서랍 하나를 혼자 쓰는 서식이 있다. 한 장짜리이고, 종료일을 적는 칸이 없다.")
say("CHIEF", "Take your time. Nobody has to sign this one.",
    "천천히 읽어요. 이건 꼭 서명하지 않아도 돼요.")
tell("It comes back across the desk before you have found your own pen. Only the company's seal is missing.",
    "펜을 찾기도 전에 서류가 책상 너머에서 되돌아온다. 이제 회사 직인만 남았다.")
