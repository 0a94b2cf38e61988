scene(53, "CUTSCENE_CASE_ILSE_1")

music "UI_LOBBY"
place "OFFICE"
title("Personnel file", "인사 기록", "Lamp Oil", "등잔 기름")
say("LENA R confusion", "It's only the expenses, Ilse. In six years you have never claimed for lamp oil.",
    "경비 정산 때문에요, 엘제. 육 년 동안 등유값을 한 번도 청구하지 않았더라고요.")
say("ILSE L", "It doesn't take oil. It takes something warm that I remember. A small one does for a cut.",
    "기름은 안 써요. 제가 기억하는 따뜻한 일을 태우죠. 베인 상처엔 작은 거면 돼요.")
say("CHIEF", "And Tobin's arm, on the bridge?",
    "다리에서 토빈의 팔을 고쳤을 때는요?")
say("ILSE tired", "A birthday, I think. There's a gap about the size of a cake.",
    "생일이었던 것 같아요. 케이크만 한 빈자리가 있거든요.")
say("ILSE laugh", "Don't look like that. One simply has to keep having nice days. It's a professional duty.",
    "그런 얼굴 마세요. 좋은 날을 계속 만들면 되는걸요. 직업상의 의무예요.")
say("LENA surprise", "Then it's an expense! Picnics! On Thursdays! I'm writing it down, if I could only find my... it's behind my ear.",
    "그럼 경비 맞네요! 소풍이요! 매주 목요일에! 적어 둘게요, 펜이 어디…… 귀에 꽂혀 있었네요.")
