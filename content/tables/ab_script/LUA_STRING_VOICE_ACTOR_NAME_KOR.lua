-- Nobody speaks our lines: tools/Voices.cs hums them, in one of these ways.
STRING_VOICE_ACTOR_NAME = {
    { StringKey = "HUM", StringValue_ENG = "The Harbour Hummers", StringValue_KOR = "항구 허밍 합창단" },
    { StringKey = "PIPES", StringValue_ENG = "The Town Hall Organ", StringValue_KOR = "시청 오르간" },
}
