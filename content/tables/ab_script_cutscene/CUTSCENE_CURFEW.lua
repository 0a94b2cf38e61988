-- The Inspector has orders.
scene(20, "CUTSCENE_CURFEW")

music "STORY_OMEN"
sound "FX_TOWER_CLOCK"
place "NIGHT_STREET"
say("INSPECTOR R serious", "By order of the Mayor, everybody indoors by midnight. For our safety.",
    "시장의 명령이오. 자정까지 전원 실내로. 시민의 안전을 위해서.")
say("MAREN L_M_I", "Which Mayor?",
    "어느 시장이요?")
say("INSPECTOR tired", "I wondered. The seal is right, the paper is damp, and the date is thirty years old.",
    "나도 궁금했소. 직인은 맞는데, 종이는 눅눅하고 날짜는 삼십 년 전이오.")
say("INSPECTOR serious", "Nobody in the street, nobody to see what happens in it. I have been a policeman long enough to know who likes that.",
    "거리가 비면 본 사람도 없지. 그런 걸 누가 좋아하는지 알 만큼은 경찰 노릇을 했소.")
say("MAREN serious", "You're outdoors yourself.",
    "경감님도 밖에 계시네요.")
say("INSPECTOR pride", "I am here to arrest you. Unfortunately the Toll Keeper still has my handcuffs.",
    "당신들을 체포하러 나왔소. 유감스럽게도 수갑은 아직 통행료 징수인한테 있소만.")
say("MAREN laugh", "Then stay between Bram and the ship, Inspector. We'll try to be quick.",
    "그럼 브램과 배 사이에 계세요, 경감님. 금방 끝낼게요.")
