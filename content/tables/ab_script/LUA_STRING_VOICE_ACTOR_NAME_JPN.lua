-- There are no Japanese voices.
STRING_VOICE_ACTOR_NAME = {}
