-- Where the town hall keeps its post.
scene(54, "CUTSCENE_CASE_TOBIN_1")

music "UI_LOBBY"
place "TOWN_HALL"
title("Personnel file", "인사 기록", "A Formal Complaint", "정식 민원")
say("TOBIN R_M_I serious", "The lamp at the end of Pier Four has been out since autumn. I've written nineteen letters. This is the twentieth.",
    "4번 부두 끝 가로등이 가을부터 꺼져 있소. 편지를 열아홉 통 썼지. 이게 스무 통째요.")
say("MAREN L_M_I", "You don't even work on Pier Four.",
    "4번 부두는 담당도 아니잖아요.")
say("TOBIN hate", "The eel boy does. He counts his steps in the dark. He's nine. He can't count that far.",
    "장어 파는 꼬마가 거기서 일하오. 어두우니 걸음을 세면서 다니지. 아홉 살이오. 그만큼 세지도 못하는데.")
tell("Behind the counter stands an empty coat. It stamps the letter \"Received\", and eats it.",
    "창구 너머에 빈 외투가 서 있다. 편지에 '접수' 도장을 찍고는, 먹어 버린다.")
say("TOBIN tired", "Well. Now I know where the other nineteen went.",
    "허. 나머지 열아홉 통이 어디로 갔는지 이제 알겠군.")
