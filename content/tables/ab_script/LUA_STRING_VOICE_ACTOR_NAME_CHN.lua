-- There are no Chinese voices.
STRING_VOICE_ACTOR_NAME = {}
