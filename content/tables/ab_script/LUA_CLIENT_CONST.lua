-- What only the client goes by.

-- An automatic dive moves that much faster, and its windows close that much sooner.
Dive = { fAutoSpeed = 1.5 }

-- How long a cutscene that plays by itself rests on a long line: for each character, in 0.02 seconds.
Cutscen = {
    fNextTalkChangeSpeedWhenAuto_Fast = 1,
    fNextTalkChangeSpeedWhenAuto_Normal = 2,
    fNextTalkChangeSpeedWhenAuto_Slow = 3,
}
