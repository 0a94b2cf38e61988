-- She is back.
scene(55, "CUTSCENE_CASE_TOBIN_END")

music "STORY_MORNING"
place "HARBOUR"
tell("She lies at her old berth again. The pump is running. She still stinks.",
    "배는 다시 옛 선석에 묶여 있다. 펌프가 돌아간다. 냄새는 여전하다.")
say("TOBIN C", "Half my life I swore at her. Then I sold her for scrap, and bought a good coat.",
    "반평생을 욕하면서 탔소. 그러다 고철로 팔고, 좋은 외투를 샀지.")
say("CHIEF", "It is a good coat.",
    "좋은 외투긴 하네요.")
say("TOBIN tired", "Never leaked once. Never needed me for anything, either.",
    "물 한 번 안 샜소. 날 필요로 한 적도 없었고.")
say("TOBIN laugh", "Put down that she's condemned, Chief. And then lose the form.",
    "폐선 판정이라고 적으시오, 대장. 그리고 그 서류는 잃어버리고.")
