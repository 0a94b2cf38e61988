-- The only witness.
scene(44, "CUTSCENE_STOLEN_SHIP")

music "UI_LOBBY"
place "HARBOUR"
tell("On the empty berth sits a dog of brass and blue enamel. It is ringing.",
    "빈 선석에 놋쇠와 파란 법랑으로 된 개가 앉아 있다. 울리고 있다.")
say("CHIME R_M_I", "Tick. Tick. WOOF!",
    "째깍. 째깍. 멍!")
say("TOBIN L serious", "The clockmaker's watchdog. He moved house in the spring, and took only the cuckoos.",
    "시계공네 집 지키던 개요. 주인은 봄에 이사를 갔소. 뻐꾸기만 데리고.")
say("MAREN C_L_M_I", "Its hands have stopped at five past two. That's when the ship went.",
    "바늘이 두 시 오 분에 멈췄어요. 배가 없어진 시각이네요.")
say("TOBIN tired", "Two minutes to. It runs seven minutes fast, to be safe.",
    "두 시 이 분 전이오. 안전하게 칠 분 빠르거든.")
