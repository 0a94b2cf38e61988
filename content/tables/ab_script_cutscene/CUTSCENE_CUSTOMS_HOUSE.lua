-- The form that the lighthouse never got.
scene(78, "CUTSCENE_CUSTOMS_HOUSE")

music "UI_LOBBY"
place "TOWN_HALL"
say("INES R_M_I serious", "Third desk, bottom drawer. \"Notice of closure, one lighthouse. To be delivered in person.\" I am the person.",
    "세 번째 책상, 맨 아래 서랍. '등대 폐쇄 통지서. 담당자가 직접 전달할 것.' 제가 담당자입니다.")
say("TOBIN L", "And why didn't you?",
    "그런데 왜 안 갔소?")
say("INES tired", "It was a Friday. It was raining.",
    "금요일이었습니다. 비도 왔고요.")
say("INES serious", "Now collectors sit at my counter. They charge duty on light, and they have sealed the drawer.",
    "지금은 제 창구에 수금원들이 앉아 있습니다. 빛에 관세를 매기고, 서랍은 봉인해 버렸습니다.")
say("TOBIN laugh", "I have written forty letters to this house. It will be a pleasure to call.",
    "내가 이곳에 편지를 마흔 통 보냈소. 직접 찾아뵙게 되어 기쁘구려.")
