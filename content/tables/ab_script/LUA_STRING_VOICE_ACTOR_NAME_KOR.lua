-- Nobody speaks our lines: tools/Voices.cs hums them, in one of these ways.
STRING_VOICE_ACTOR_NAME = {
    { StringKey = "HUM", StringValue_ENG = "Hummed by the Harbour Hummers", StringValue_KOR = "성우: 항구 허밍 합창단" },
    { StringKey = "PIPES", StringValue_ENG = "Played on the Town Hall Organ", StringValue_KOR = "성우: 시청 오르간" },
}
