// Makes the game's sounds: dotnet run tools/Sounds.cs [NAME]. Needs oggenc (package vorbis-tools).
// Each sound is a line in the table below: what it is made of, and when. Change a line, run it, listen.
using System.Diagnostics;

// Samples per second, as the top-level code and Save see it. Tape cannot reach this local constant
// and keeps its own of the same value. The two must change together, or the WAV header would
// declare another speed than the one the samples were made for, and pitch and length would shift.
const int Rate = 44100;
// Built from the current directory, so run the tool from the folder that holds "content". Started
// elsewhere, Save would create a new tree there and write into it.
var content = Path.Combine(Directory.GetCurrentDirectory(), "content", "sounds");
// The recipes below capture this variable, not its first value. The main loop puts a seeded
// generator into it before each take, and that is the one a recipe draws from while it runs.
var random = new Random();

// Notes of the house: A minor, so that sounds fit the music they are heard over.
const double A4 = 440,
    C5 = 523.25,
    D5 = 587.33,
    E5 = 659.25,
    G5 = 783.99,
    A5 = 880,
    C6 = 1046.5,
    E6 = 1318.5,
    A6 = 1760;

// Each recipe runs on an empty tape, and its calls are mixed on top of each other at their own
// start times. The volumes only set the balance inside one sound, because Finish scales the whole
// afterwards. The recipes draw from the same generator as the tape's noise, so one more draw, or
// another order of noisy calls, changes the noise that follows. A key written twice replaces the
// earlier recipe without an error.
var sounds = new Dictionary<string, Action<Tape>>
{
    // Interface
    ["FX_UI_BUTTON_SELECT"] = tape => tape.Tick(0, 1900, 0.5).Bell(0, A5, 0.07, 0.25),
    ["TYPING"] = tape => tape.Tick(0, 2400, 0.25),
    ["FX_UI_DECK_SLOT_OPEN"] = tape => tape.Sweep(0, 300, 900, 0.1, 0.25).Tick(0.08, 1500, 0.4),
    ["FX_UI_DECK_UNIIT_SELECT"] = tape => tape.Tick(0, 1300, 0.5).Bell(0.02, E5, 0.12, 0.3),
    ["FX_UI_TITLE_START"] = tape => tape.Bell(0, A4, 0.9, 0.35).Bell(0.09, E5, 0.9, 0.35).Bell(0.18, A5, 1.1, 0.35),
    ["FX_UI_TITLE_IN_TEST"] = tape => tape.Wind(0, 0.35, 400, 2400, 0.35),
    ["FX_UI_TITLE_OUT_TEST"] = tape => tape.Wind(0, 0.28, 1800, 350, 0.35),
    ["FX_UI_ITEM_RESULT_LISTUP"] = tape => tape.Tick(0, 2300, 0.4).Bell(0, C6, 0.1, 0.2),
    ["FX_UI_CHAT_INTRO"] = tape => tape.Wind(0, 0.2, 500, 1600, 0.25).Bell(0.08, E5, 0.15, 0.2),
    ["FX_UI_CHAT_SEND"] = tape => tape.Sweep(0, 500, 1300, 0.09, 0.3),
    ["FX_UI_CHAT_RECEIVE"] = tape => tape.Bell(0, C6, 0.12, 0.3).Bell(0.07, E6, 0.2, 0.25),
    ["FX_UI_CHAT_MAIN_ALARM"] = tape => tape.Bell(0, E5, 0.16, 0.3).Bell(0.1, A5, 0.16, 0.3).Bell(0.2, E6, 0.3, 0.25),
    ["FX_PAGE_TURN"] = tape => tape.Wind(0, 0.18, 1800, 4200, 0.4),
    ["FX_CUTSCEN_NOISE_CAMERA"] = tape => tape.Tick(0, 2600, 0.8).Wind(0.02, 0.06, 3000, 5000, 0.5).Tick(0.1, 1800, 0.7),
    // It loops for as long as nobody is sent out, so most of it is silence.
    ["FX_UI_DUNGEON_NO_UNIT_WARNING"] = tape => tape.Reed(0, 233, 0.16, 0.3).Reed(0.2, 233, 0.22, 0.3).Tick(2.4, 100, 0),
    ["FX_UI_DUNGEON_RESPONE"] = tape => tape.Wind(0, 0.3, 300, 1800, 0.3).Thud(0.22, 90, 0.6).Bell(0.22, A5, 0.3, 0.2),
    ["FX_UI_TURN"] = tape => tape.Thud(0, 110, 0.4, 0.3).Bell(0, E5, 0.35, 0.3).Bell(0.12, A5, 0.6, 0.3),
    ["FX_UI_TURN_THEIRS"] = tape => tape.Thud(0, 80, 0.6, 0.4).Reed(0, 164.8, 0.16, 0.2).Reed(0.18, 146.8, 0.4, 0.2),
    ["FX_UI_REFUSED"] = tape => tape.Thud(0, 190, 0.5, 0.14).Bell(0, 392, 0.12, 0.2).Bell(0.1, 330, 0.18, 0.2),
    // The last seconds for a choice.
    ["FX_UI_COUNT"] = tape => tape.Tick(0, 1050, 0.6).Thud(0, 420, 0.3, 0.08),
    ["FX_UI_ALERT"] = tape => tape.Reed(0, 220, 0.1, 0.25).Reed(0.14, 220, 0.1, 0.25).Reed(0.28, 293.7, 0.35, 0.25),

    // Good news
    ["FX_UI_ACCOUNT_LEVEL_UP"] = tape => tape.Arpeggio(0, 0.09, 0.8, 0.35, A4, C5, E5, A5, C6),
    ["FX_UI_NEGOTIATE_SUCCESS_02"] = tape => tape.Arpeggio(0, 0.07, 0.5, 0.35, C5, E5, G5),
    // A silhouette comes nearer, then the light is on.
    ["FX_UI_UNIT_GET_RISE"] = tape => tape.Sweep(0, 110, 440, 1.7, 0.3).Sweep(0, 165, 660, 1.7, 0.15).Wind(0, 1.7, 300, 2600, 0.25),
    ["FX_UI_UNIT_GET_OPEN"] = tape => tape.Thud(0, 70, 0.7).Wind(0, 0.6, 2600, 300, 0.4).Bell(0, A5, 0.9, 0.3).Bell(0.06, E6, 0.7, 0.12),
    ["FX_UI_UNIT_GET_MAIN_SSR"] = tape => tape.Thud(0, 60, 0.8).Arpeggio(0, 0.11, 1.3, 0.35, A4, E5, A5, C6, E6).Bell(0.6, A6, 1.4, 0.2),
    ["FX_UI_UNIT_GET_MAIN"] = tape => tape.Thud(0, 80, 0.6).Arpeggio(0, 0.09, 0.8, 0.35, A4, E5, A5),
    ["FX_UI_UNIT_GET_STAR"] = tape => tape.Bell(0, E6, 0.35, 0.35).Tick(0, 2800, 0.3),
    ["FX_UI_RECRUITMNET_GET"] = tape => tape.Arpeggio(0, 0.08, 0.7, 0.35, E5, A5, C6),
    ["FX_UI_RECRUITMNET_GET_02"] = tape => tape.Arpeggio(0, 0.08, 0.9, 0.35, E5, A5, C6, E6),
    ["FX_UI_RECRUITMNET_GET_03"] = tape => tape.Thud(0, 60, 0.6).Arpeggio(0, 0.08, 1.1, 0.35, E5, A5, C6, E6, A6),
    ["FX_UI_NEW_RECORD"] = tape => tape.Arpeggio(0, 0.08, 0.7, 0.3, C5, G5, C6, E6),
    ["FX_UI_ATTENDANCE_CHECK"] = tape => tape.Thud(0, 140, 0.6).Tick(0, 1100, 0.5).Bell(0.05, C6, 0.3, 0.2),
    ["FX_UI_CONTRACT_SLOT_OPEN"] = tape => tape.Sweep(0, 250, 800, 0.16, 0.3).Bell(0.14, A5, 0.4, 0.25),
    ["FX_UI_ARTIFACT_GET_01"] = tape => tape.Arpeggio(0, 0.1, 0.9, 0.3, A4, D5, A5),
    ["FX_UI_ARTIFACT_GET_02"] = tape => tape.Arpeggio(0, 0.1, 1.1, 0.3, C5, G5, C6, E6),
    ["FX_UI_SHIP_LEVEL_UP"] = tape => tape.Reed(0, 110, 0.7, 0.25).Arpeggio(0.1, 0.12, 0.8, 0.3, A4, E5, A5),
    ["FX_UI_UNIT_ENCHANT_START"] = tape => tape.Wind(0, 0.6, 300, 3600, 0.3).Sweep(0, 220, 880, 0.6, 0.2).Bell(0.58, A5, 0.5, 0.3),
    ["FX_UI_FACTORY_WORK_START"] = tape =>
        tape.Thud(0, 120, 0.7).Tick(0.02, 900, 0.6).Thud(0.22, 120, 0.6).Tick(0.24, 1000, 0.5).Wind(0.3, 0.4, 600, 300, 0.25),
    ["FX_UI_PVP_MATCH_OK"] = tape => tape.Thud(0, 80, 0.7).Bell(0, E5, 0.4, 0.3).Bell(0.1, A5, 0.6, 0.3),
    ["FX_UI_PVP_RESULT_PROMOTE"] = tape => tape.Arpeggio(0, 0.12, 1.2, 0.35, A4, C5, E5, A5, E6),
    ["FX_UI_WARFARE_RESULT_START"] = tape => tape.Thud(0, 70, 0.8).Wind(0, 0.6, 2000, 300, 0.3),

    // Story
    ["FX_TRAM_BELL"] = tape => tape.Bell(0, 1175, 0.5, 0.4).Bell(0.16, 1175, 0.9, 0.4),
    ["FX_TOWER_CLOCK"] = tape => tape.Bell(0, 110, 2.2, 0.5).Bell(0, 261.6, 1.6, 0.2).Thud(0, 55, 0.5),
    // Drops on tin over a steady hiss. It plays for whole scenes, so its end has to meet its beginning.
    ["FX_RAIN"] = tape =>
    {
        // Seven seconds of hiss for a loop of six. GoRound needs the extra second to fade into the
        // beginning.
        tape.Hiss(0, 7, 1500, 0.3);
        for (var i = 0; i < 420; i++)
        {
            // The power of four spreads pitches evenly by octave from 900 to 3600 Hz. The cube
            // makes most drops faint: a draw of 0.5 gives 0.35 * 0.125, about 0.04. The last drop
            // can end at 6.92 s, so drops never lengthen the tape beyond the hiss.
            tape.Drop(random.NextDouble() * 6.9, 900 * Math.Pow(4, random.NextDouble()), 0.35 * Math.Pow(random.NextDouble(), 3));
        }

        // Must stay the last step, since it cuts the tape to the loop's length. A sound added
        // later would miss the fade, and could lengthen the loop.
        tape.GoRound(6);
    },

    // Furniture that is touched
    ["FX_ROOM_BUBBLES"] = tape =>
    {
        for (var i = 0; i < 10; i++)
        {
            var pitch = 340 + (random.NextDouble() * 300);
            // Bubbles start 0.08 s apart and last 0.055 s, which leaves a short gap between them.
            // Each rises to 1.9 times its own pitch, for example from 400 to 760 Hz.
            tape.Sweep(i * 0.08, pitch, pitch * 1.9, 0.055, 0.3);
        }
    },
    ["FX_ROOM_CAT"] = tape =>
    {
        tape.Reed(0, 560, 0.12, 0.1).Sweep(0.08, 620, 760, 0.2, 0.3).Sweep(0.24, 760, 470, 0.32, 0.3);
        for (var i = 0; i < 22; i++)
        {
            // The purr is 22 puffs laid end to end, from 0.65 to 1.53 s. Wind starts quickly and
            // dies away to nothing, so puffs of 0.04 s are heard as 25 pulses a second.
            tape.Wind(0.65 + (i * 0.04), 0.04, 190, 240, 0.35);
        }
    },
    ["FX_ROOM_CLOCK"] = tape =>
        tape.Tick(0, 1400, 0.5).Tick(0.5, 1050, 0.5).Tick(1, 1400, 0.5).Tick(1.5, 1050, 0.5).Bell(1.5, A4, 0.9, 0.2),
    ["FX_ROOM_ENGINE"] = tape => tape.Thud(0, 90, 0.6).Rotor(0.15, 1.6, 0.5, 0.1),
    ["FX_ROOM_FIRE"] = tape =>
    {
        tape.Wind(0, 1.6, 420, 300, 0.3);
        for (var i = 0; i < 26; i++)
        {
            // Crackles may start up to 1.4 s, so they are over before the wind under them ends at
            // 1.6 s.
            tape.Drop(random.NextDouble() * 1.4, 700 * Math.Pow(4, random.NextDouble()), 0.5 * random.NextDouble());
        }
    },
    ["FX_ROOM_GLASSES"] = tape => tape.Bell(0, 2093, 0.3, 0.3).Bell(0.05, 2637, 0.25, 0.2).Bell(0.18, 1976, 0.35, 0.2),
    ["FX_ROOM_PIGEONS"] = tape =>
        tape.Sweep(0, 400, 470, 0.16, 0.25)
            .Sweep(0.18, 490, 430, 0.38, 0.35)
            .Sweep(0.66, 380, 450, 0.14, 0.2)
            .Sweep(0.82, 470, 410, 0.36, 0.3),
    ["FX_ROOM_SWITCH"] = tape => tape.Tick(0, 1700, 0.6).Tick(0.07, 1200, 0.5),
    ["FX_ROOM_VENDING"] = tape =>
        tape.Tick(0, 800, 0.6).Thud(0.12, 150, 0.4, 0.2).Wind(0.2, 0.3, 500, 900, 0.2).Thud(0.55, 105, 0.9).Tick(0.55, 620, 0.6),

    // Stickers
    ["AB_FX_UI_EMOTICON_POP"] = tape => tape.Sweep(0, 420, 900, 0.07, 0.4),
    ["AB_FX_UI_EMOTICON_GLAD"] = tape => tape.Sweep(0, 420, 900, 0.07, 0.3).Arpeggio(0.06, 0.07, 0.3, 0.3, C5, E5, G5),
    ["AB_FX_UI_EMOTICON_GOOD_NIGHT"] = tape => tape.Bell(0, E5, 0.6, 0.3).Bell(0.22, C5, 0.7, 0.3).Bell(0.44, A4, 0.9, 0.3),
    ["AB_FX_UI_EMOTICON_NO"] = tape => tape.Reed(0, 196, 0.12, 0.25).Reed(0.17, 146.8, 0.26, 0.25),
    ["AB_FX_UI_EMOTICON_SAD"] = tape => tape.Sweep(0, 560, 470, 0.24, 0.3).Sweep(0.26, 470, 330, 0.45, 0.3),
    ["AB_FX_UI_EMOTICON_SONG"] = tape =>
        tape.Reed(0, A4, 0.16, 0.2).Reed(0.18, C5, 0.16, 0.2).Reed(0.36, E5, 0.16, 0.2).Reed(0.54, D5, 0.16, 0.2).Reed(0.72, C5, 0.42, 0.2),
    ["AB_FX_UI_EMOTICON_STEAM"] = tape => tape.Wind(0, 0.8, 1800, 3600, 0.5).Sweep(0.08, 1180, 1320, 0.5, 0.15),
    ["AB_FX_UI_EMOTICON_WHAT"] = tape => tape.Sweep(0, 270, 250, 0.13, 0.35).Sweep(0.16, 280, 500, 0.22, 0.35),

    // Where a scene of the story plays. They go on under the talk, so each is soft and long, and its end meets its beginning.
    ["FX_PLACE_HALL"] = tape => tape.Hiss(0, 14, 150, 1, 6.5).Hiss(2, 12, 420, 0.25, 4).GoRound(12),
    ["FX_PLACE_HOTEL"] = tape =>
    {
        tape.Hiss(0, 11, 320, 0.3);
        for (var i = 0; i < 90; i++)
        {
            // Pitches run from 700 to 2800 Hz and the square keeps most clinks quiet. The last can
            // end at 10.92 s, inside the 11 seconds of hiss.
            tape.Drop(random.NextDouble() * 10.9, 700 * Math.Pow(4, random.NextDouble()), 0.5 * Math.Pow(random.NextDouble(), 2));
        }

        tape.GoRound(10);
    },
    ["FX_PLACE_MARKET"] = tape =>
    {
        for (var i = 0; i < 420; i++)
        {
            // From 130 up to 338 Hz, evenly by ratio, so low voices are as frequent as high ones.
            var pitch = 130 * Math.Pow(2.6, random.NextDouble());
            var length = 0.12 + (0.2 * random.NextDouble());
            // The murmur ends between 0.85 and 1.1 times its first pitch. The breath of wind has
            // the same length but a start of its own. Nothing here fixes the tape's length: it
            // reaches to the latest end, at most 10.92 s, and must pass the 10 seconds that
            // GoRound keeps.
            tape.Sweep(random.NextDouble() * 10.6, pitch, pitch * (0.85 + (0.25 * random.NextDouble())), length, 0.05)
                .Wind(random.NextDouble() * 10.6, length, 500, 900, 0.04);
        }

        tape.GoRound(10);
    },
    ["FX_PLACE_MORNING"] = tape =>
    {
        tape.Hiss(0, 14, 500, 0.05, 7);
        for (var song = 0; song < 9; song++)
        {
            // Songs start 1.45 s apart plus up to a second, so neighbours can overlap. The last
            // note of the ninth can end at about 13.1 s, still within the 14 seconds of hiss.
            var (at, pitch) = (song * 1.45 + random.NextDouble(), 2300 + (1500 * random.NextDouble()));
            // The upper bound of Next is exclusive, so a song has two to five notes. All of them
            // start from the pitch drawn for that song, and only the slide differs.
            for (var note = random.Next(2, 6); note > 0; note--, at += 0.11)
            {
                tape.Sweep(at, pitch, pitch * (0.8 + (0.45 * random.NextDouble())), 0.08, 0.05 + (0.06 * random.NextDouble()));
            }
        }

        tape.GoRound(12);
    },
    ["FX_PLACE_OFFICE"] = tape =>
    {
        tape.Hiss(0, 9, 260, 0.12);
        for (var second = 0; second < 9; second++)
        {
            // Nine ticks for a loop of eight seconds. The ninth, at 8.5 s, is folded onto the
            // first at 0.5 s. Both have an even number and so the same pitch, and tick and tock
            // keep alternating across the seam.
            tape.Tick(second + 0.5, second % 2 == 0 ? 1250 : 1000, 0.12);
        }

        tape.GoRound(8);
    },
    ["FX_PLACE_STREET"] = tape =>
    {
        tape.Hiss(0, 14, 240, 0.6, 7).Hiss(1, 13, 700, 0.12, 4.3);
        for (var i = 0; i < 14; i++)
        {
            tape.Drop(random.NextDouble() * 13, 1100 + (900 * random.NextDouble()), 0.12 * random.NextDouble());
        }

        tape.GoRound(12);
    },
    ["FX_PLACE_TUNNEL"] = tape =>
    {
        tape.Hiss(0, 14, 130, 0.5);
        for (var i = 0; i < 11; i++)
        {
            // Drips start 1.2 s apart plus up to 0.8 s. The latest echo ends at about 13.6 s,
            // before the hiss stops at 14.
            var (at, pitch) = ((i * 1.2) + (0.8 * random.NextDouble()), 700 + (500 * random.NextDouble()));
            for (var echo = 1; echo < 5; echo++)
            {
                // Counting starts at 1, which keeps the division valid and makes the first repeat
                // the loudest. The volumes are 0.2, 0.05, 0.022 and 0.0125.
                tape.Sweep(at + (echo * 0.19), pitch, pitch * 1.5, 0.05, 0.2 / (echo * echo));
            }
        }

        tape.GoRound(12);
    },
    ["FX_PLACE_WATER"] = tape => tape.Hiss(0, 14, 420, 0.7, 4.7).Hiss(1.4, 12.6, 1000, 0.3, 3.6).Hiss(0, 14, 200, 0.3).GoRound(12),

    // Map and machines
    ["FX_UI_WORLDMAP_INTRO"] = tape => tape.Wind(0, 0.9, 200, 1600, 0.35).Bell(0.5, A4, 0.8, 0.2),
    ["FX_UI_WORLDMAP_BOSS_RAID_HAPPEN"] = tape => tape.Reed(0, 146.8, 0.4, 0.35).Reed(0.5, 138.6, 0.7, 0.35).Thud(0.5, 55, 0.7),
    ["FX_UI_WORLDMAP_DIVE_HAPPEN"] = tape => tape.Sweep(0, 700, 120, 0.8, 0.3).Thud(0.7, 60, 0.6),
    ["FX_UI_VELTRANECASE_DUNGEON_OPEN"] = tape => tape.Tick(0, 700, 0.7).Wind(0.05, 0.5, 300, 1500, 0.3).Thud(0.5, 90, 0.6),
    ["FX_UI_DIVE_SLOT_OPEN"] = tape => tape.Sweep(0, 900, 500, 0.14, 0.25).Tick(0.1, 1200, 0.4),
    ["FX_UI_DIVE_START_MOVIE_BACK"] = tape => tape.Wind(0, 1.4, 1800, 150, 0.4),
    ["FX_UI_DIVE_START_MOVIE_FRONT"] = tape => tape.Wind(0, 1.2, 200, 2600, 0.4).Thud(1.1, 60, 0.8),
    ["FX_UI_WARFARE_GET_CONTANIER"] = tape => tape.Thud(0, 150, 0.7).Tick(0.01, 800, 0.6).Arpeggio(0.12, 0.07, 0.5, 0.25, E5, A5),
    ["FX_UI_WARFARE_RUNAWAY"] = tape => tape.Wind(0, 0.6, 2400, 300, 0.4),
    ["FX_UI_WARFARE_SHIP_MOVE"] = tape => tape.Reed(0, 82.4, 0.9, 0.3).Wind(0, 0.9, 300, 700, 0.25),
    ["FX_UI_RECRUITMNET_HELICOPTER_START"] = tape => tape.Rotor(0, 1.6, 0.2, 0.5),
    ["FX_UI_RECRUITMNET_HELICOPTER_LOOP"] = tape => tape.Rotor(0, 2.8, 0.5, 0.5).GoRound(2.4),
    ["FX_UI_RECRUITMNET_HELICOPTER_LOOP_02"] = tape => tape.Rotor(0, 3.4, 0.35, 0.35).GoRound(3),
    ["FX_UI_RECRUITMNET_HELICOPTER_LAND"] = tape => tape.Rotor(0, 1.2, 0.5, 0.1).Thud(0.9, 60, 0.8),
    ["FX_UI_RECRUITMNET_HELICOPTER_LAND_02"] = tape => tape.Thud(0, 55, 0.8).Wind(0, 0.7, 900, 200, 0.35),
    ["FX_UI_RECRUITMNET_HELICOPTER_OPEN"] = tape => tape.Wind(0, 0.4, 500, 900, 0.3).Thud(0.38, 110, 0.6),
    ["FX_UI_RECRUITMNET_HELICOPTER_CLOSE"] = tape => tape.Wind(0, 0.3, 900, 500, 0.3).Thud(0.28, 90, 0.8),

    // Battle
    ["FX_SHOT"] = tape => tape.Wind(0, 0.1, 3600, 500, 1).Thud(0, 170, 0.5, 0.2),
    ["FX_SHOT_HEAVY"] = tape => tape.Wind(0, 0.3, 3000, 250, 1).Thud(0, 80, 0.9),
    ["FX_SLASH"] = tape => tape.Wind(0, 0.16, 1100, 3400, 0.6).Bell(0.05, 1960, 0.1, 0.06),
    // The crack carries it through the music, the thud gives it weight.
    ["FX_HIT"] = tape => tape.Wind(0, 0.07, 2400, 600, 1).Thud(0, 140, 0.7, 0.2),
    ["FX_HIT_HEAVY"] = tape => tape.Wind(0, 0.16, 1700, 250, 1).Thud(0, 80, 0.9, 0.35),
    ["FX_HIT_CUT"] = tape => tape.Wind(0, 0.06, 3200, 1300, 1).Thud(0, 220, 0.35, 0.12),
    ["FX_HIT_SPLASH"] = tape => tape.Wind(0, 0.18, 1500, 500, 0.9).Sweep(0.03, 320, 720, 0.06, 0.3).Sweep(0.09, 430, 900, 0.05, 0.2),
    ["FX_HIT_FLARE"] = tape => tape.Wind(0, 0.16, 800, 2400, 0.7).Sweep(0, 720, 330, 0.13, 0.25),
    ["FX_HIT_METAL"] = tape => tape.Wind(0, 0.04, 2600, 900, 0.5).Thud(0, 210, 0.6, 0.2).Bell(0, 1244, 0.2, 0.25).Bell(0, 1873, 0.14, 0.2),
    ["FX_EXPLOSION"] = tape => tape.Wind(0, 1.1, 1500, 90, 1).Thud(0, 48, 1),
    ["FX_THROW"] = tape => tape.Wind(0, 0.2, 700, 2900, 0.6).Sweep(0, 260, 420, 0.14, 0.12),
    ["FX_HEAL"] = tape => tape.Arpeggio(0, 0.06, 0.6, 0.25, C5, E5, G5, C6),
    ["FX_LANDING"] = tape => tape.Thud(0, 75, 0.9).Wind(0, 0.25, 800, 200, 0.4),
    // What lamps, flasks and batons do all evening; a skill has the longer one below.
    ["FX_CAST"] = tape => tape.Sweep(0, 330, 620, 0.16, 0.2).Wind(0.04, 0.16, 900, 2200, 0.4).Bell(0.1, E5, 0.18, 0.16),
    ["FX_SKILL"] = tape => tape.Sweep(0, 200, 1200, 0.35, 0.3).Wind(0.2, 0.4, 900, 4000, 0.4).Bell(0.34, A5, 0.5, 0.25),
    ["FX_HYPER"] = tape => tape.Sweep(0, 110, 880, 0.7, 0.35).Thud(0.7, 45, 1).Wind(0.68, 0.9, 3000, 120, 0.7).Bell(0.7, A4, 0.9, 0.25),
    // A lamp goes out, then somebody falls.
    ["FX_DEATH"] = tape => tape.Sweep(0, 520, 90, 0.5, 0.3).Wind(0, 0.6, 1800, 200, 0.35).Thud(0.5, 62, 0.8),
    ["FX_SHIP_DEATH"] = tape =>
        tape.Wind(0, 1.6, 1700, 80, 1)
            .Thud(0, 44, 1)
            .Wind(0.5, 1.6, 1200, 70, 0.8)
            .Thud(0.5, 52, 0.9)
            .Reed(0.3, 73.4, 1.8, 0.25)
            .Thud(1.2, 38, 1),
    // Great foes make their entrance.
    ["FX_BOSS_WARNING"] = tape =>
        tape.Siren(0, 220, 0.32, 0.35).Siren(0.46, 207.7, 0.32, 0.35).Siren(0.92, 220, 0.6, 0.35).Thud(0, 50, 0.5).Thud(0.92, 50, 0.5),
    ["FX_GEYSER"] = tape => tape.Thud(0, 46, 1).Wind(0, 1.6, 260, 3800, 0.9).Wind(0.5, 1.5, 4200, 500, 0.5).Sweep(0.1, 90, 240, 0.4, 0.3),
    ["FX_CHAIN"] = tape =>
    {
        for (var i = 0; i < 15; i++)
        {
            // Ticks cycle through three pitches and bells through four, so the same pair returns
            // only after twelve links and the run doesn't sound like a short loop.
            tape.Tick(i * 0.055, 900 + (i % 3 * 260), 0.5).Bell(i * 0.055, 1500 + (i % 4 * 170), 0.07, 0.14);
        }

        // The last link falls at 0.77 s, which leaves a short pause before this blow.
        tape.Thud(1.05, 42, 1).Wind(1.05, 0.9, 1400, 90, 0.8).Bell(1.05, 311, 0.9, 0.2);
    },
    ["FX_SHIP_HORN"] = tape =>
        tape.Reed(0, 73.4, 1.5, 0.4).Reed(0.02, 92.5, 1.48, 0.3).Reed(0.03, 110, 1.45, 0.2).Wind(0, 0.4, 700, 200, 0.3),
    ["FX_WHALE_SONG"] = tape =>
        tape.Sweep(0, 260, 96, 1.1, 0.4)
            .Sweep(0.06, 390, 146, 1, 0.2)
            .Sweep(0.9, 96, 196, 1, 0.35)
            .Sweep(0.95, 146, 294, 0.9, 0.15)
            .Wind(0, 0.8, 500, 2600, 0.35),
    ["FX_CRYSTAL"] = tape =>
        tape.Thud(0, 58, 1)
            .Wind(0, 0.5, 5200, 900, 0.5)
            .Arpeggio(0, 0.035, 0.7, 0.2, 2637, 1975, 3136, 1760, 2349, 1568, 2794, 1318.5, 2093, 1175)
            .Bell(0.02, 440, 1.4, 0.2),
    // They wind up for a blow. Whoever breaks it off silences this too.
    ["FX_DANGER"] = tape =>
    {
        tape.Sweep(0, 70, 330, 2.6, 0.45).Wind(0, 2.5, 160, 2400, 0.35);
        // The steps shrink as time passes: beats fall at 0, 0.42, 0.79, 1.10 and so on, ten in
        // all, the last at about 2.31. The times only approach 0.42 / 0.13, about 3.23, so with a
        // limit above that this loop would never end.
        for (var at = 0.0; at < 2.4; at += 0.42 - (at * 0.13))
        {
            tape.Reed(at, 155.6, 0.07, 0.3).Thud(at, 62, 0.6);
        }
    },
    ["FX_RAM"] = tape => tape.Thud(0.08, 48, 1).Tick(0.08, 420, 0.9).Wind(0, 0.9, 3200, 240, 0.9).Thud(0.2, 70, 0.7),
    ["FX_FLAMES"] = tape =>
        tape.Wind(0, 1.3, 420, 1500, 1).Wind(0.1, 1.1, 1900, 700, 0.5).Thud(0.1, 50, 0.8).Thud(0.25, 46, 0.7).Thud(0.38, 50, 0.6),
    // The ships come in, and the music waits for the first command.
    ["FX_BATTLE_START"] = tape =>
        tape.Wind(0, 4.4, 150, 2200, 0.5)
            .Reed(0.2, 55, 4, 0.25)
            .Reed(1.4, 82.4, 2.9, 0.2)
            .Thud(1.4, 46, 0.9)
            .Thud(2.6, 52, 0.9)
            .Bell(3.4, A4, 1.2, 0.2),
};

// Also the level of every sound that no row below names.
const double Ordinary = -23;

// How loud each is, in dB over its loudest fifth of a second, softest first: what is heard most often, then what opens and closes, blows,
// good news, what ends a fight, and above all a great foe's siren. The game's music is at -22, and effects are played at 60 percent.
(double Loudness, string Names)[] levels =
[
    (-40, "TYPING"),
    (-33, "FX_UI_BUTTON_SELECT FX_UI_DECK_UNIIT_SELECT FX_UI_ITEM_RESULT_LISTUP FX_UI_COUNT FX_ROOM_SWITCH"),
    (-31, "FX_PLACE_HALL FX_PLACE_HOTEL FX_PLACE_MARKET FX_PLACE_MORNING FX_PLACE_OFFICE FX_PLACE_STREET FX_PLACE_TUNNEL FX_PLACE_WATER"),
    (-28, "FX_UI_DECK_SLOT_OPEN FX_UI_DIVE_SLOT_OPEN FX_UI_TITLE_IN_TEST FX_UI_TITLE_OUT_TEST FX_PAGE_TURN"),
    (-28, "FX_UI_REFUSED FX_UI_CHAT_INTRO FX_UI_CHAT_SEND AB_FX_UI_EMOTICON_POP FX_CUTSCEN_NOISE_CAMERA FX_UI_UNIT_GET_RISE FX_RAIN"),
    (-26, "FX_SHOT FX_SLASH FX_THROW FX_CAST FX_HIT FX_HIT_CUT FX_HIT_SPLASH FX_HIT_FLARE FX_HIT_METAL"),
    (Ordinary, "FX_SHOT_HEAVY FX_HIT_HEAVY FX_LANDING FX_DEATH FX_SKILL FX_HEAL"),
    (-20, "FX_UI_ACCOUNT_LEVEL_UP FX_UI_PVP_RESULT_PROMOTE FX_UI_UNIT_GET_MAIN_SSR FX_EXPLOSION FX_DANGER"),
    (-18, "FX_UI_WORLDMAP_BOSS_RAID_HAPPEN FX_HYPER FX_SHIP_DEATH FX_SHIP_HORN FX_WHALE_SONG"),
    (-18, "FX_CHAIN FX_CRYSTAL FX_FLAMES FX_GEYSER FX_RAM"),
    (-14, "FX_BOSS_WARNING"),
];

// These are heard again and again, so they exist in three takes, the second a little lower and the third a little higher: NAME, NAME_2, NAME_3.
string[] repeated =
[
    "FX_SHOT",
    "FX_SHOT_HEAVY",
    "FX_SLASH",
    "FX_THROW",
    "FX_CAST",
    "FX_HIT",
    "FX_HIT_HEAVY",
    "FX_HIT_CUT",
    "FX_HIT_SPLASH",
    "FX_HIT_FLARE",
    "FX_HIT_METAL",
    "FX_LANDING",
    "FX_DEATH",
];
// Take 1 uses the first entry, which must stay 1 so that the plain name plays as built. Speed
// changes pitch and length together: 0.91 is 9 percent lower and about 1.1 times as long. A fourth
// entry would add NAME_4 for all repeated sounds.
double[] speeds = [1, 0.91, 1.08];

foreach (var (name, make) in sounds)
{
    // Without arguments everything is made. Names must match a key exactly, including case, and
    // one that matches none is passed over silently. A take such as FX_HIT_2 is no key: ask for
    // FX_HIT, which makes all three.
    if (args.Length == 0 || args.Contains(name))
    {
        // Rows are split into whole names, so FX_HIT does not match FX_HIT_CUT. If a name stands
        // in two rows the first wins. A misspelt name in the table raises no error, and the sound
        // simply gets Ordinary.
        var loudness = levels
            .Where(level => level.Names.Split(' ').Contains(name))
            .Select(level => level.Loudness)
            .FirstOrDefault(Ordinary);
        for (var take = 1; take <= (repeated.Contains(name) ? speeds.Length : 1); take++)
        {
            // The file name is also the seed, as the sum of its letters, so each take gets other
            // noise than its siblings. The sum is the same in every run, which a string's own hash
            // code in .NET is not.
            var file = take == 1 ? name : $"{name}_{take}";
            // Each has noise of its own, and is the same whatever else is made.
            random = new Random(file.Sum(letter => letter));
            // The tape shares the generator that the recipe uses, so it has to be created after
            // the new seed is set and before the recipe runs.
            var tape = new Tape(random);
            make(tape);
            Save(Path.Combine(content, "ab_sound", file + ".ogg"), tape.Finish(loudness, speeds[take - 1]));
        }
    }
}

// Writes the samples as a temporary mono 16-bit WAV next to the target, has oggenc turn it into
// the .ogg, and deletes the WAV. oggenc must be found on the PATH, otherwise Process.Start throws
// and the .tmp file stays behind.
static void Save(string path, float[] samples)
{
    Directory.CreateDirectory(Path.GetDirectoryName(path)!);
    var wav = Path.ChangeExtension(path, ".tmp");
    // The block form matters: the writer has to be flushed and closed before the encoder opens the
    // file.
    using (var file = new BinaryWriter(File.Create(wav)))
    {
        file.Write("RIFF"u8);
        // The size that follows "RIFF" leaves out the first 8 bytes of the file. The header has 44
        // bytes, hence 36, plus two bytes for each sample.
        file.Write(36 + (samples.Length * 2));
        file.Write("WAVEfmt "u8);
        // Length of the format block: the six fields down to the bits per sample add up to 16
        // bytes. The casts to short choose how many bytes Write puts out, so dropping one would
        // shift everything behind it.
        file.Write(16);
        file.Write((short)1);
        file.Write((short)1);
        file.Write(Rate);
        // Bytes per second: one channel of two bytes per sample. This, the 2 and the 16 below must
        // change along with the sample format.
        file.Write(Rate * 2);
        file.Write((short)2);
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(samples.Length * 2);
        foreach (var sample in samples)
        {
            // Finish already keeps peaks at 0.8. The clamp makes sure that a larger value would
            // flatten instead of wrapping round to the opposite sign.
            file.Write((short)(Math.Clamp(sample, -1, 1) * short.MaxValue));
        }
    }

    // A fixed serial number: the same sound gives the same file.
    using var encoder = Process.Start("oggenc", ["-Q", "-q", "2", "-s", "1", "-o", path, wav]);
    // The encoder still reads the WAV until it exits, so deleting the file and measuring the
    // result must wait.
    encoder.WaitForExit();
    File.Delete(wav);
    Console.WriteLine($"{Path.GetFileName(path)}: {new FileInfo(path).Length / 1024.0:0.0} KB");
}

/// <summary>One sound while it is put together. Times and lengths in seconds, pitches in hertz.</summary>
sealed class Tape(Random random)
{
    /// <summary>
    /// Must equal the Rate at the top, which Save writes into the header.
    /// </summary>
    const int Rate = 44100;

    /// <summary>
    /// The mix so far, one channel, where index is time * Rate. Add lengthens it and GoRound
    /// shortens it. Values may go beyond 1 here, since only Finish brings them into range.
    /// </summary>
    readonly List<float> samples = [];
    /// <summary>
    /// Set by GoRound and read by Finish, which then adds no silence at the end, as that would be a
    /// gap in each round.
    /// </summary>
    bool goesRound;

    /// <summary>A struck bar of metal or glass.</summary>
    public Tape Bell(double at, double pitch, double length, double volume) =>
        Add(
            at,
            length * 1.5,
            t =>
                volume
                * Math.Exp(-t * 4 / length)
                * Math.Min(1, t * 900)
                * (
                    Math.Sin(Math.Tau * pitch * t)
                    + (0.4 * Math.Exp(-t * 12) * Math.Sin(Math.Tau * pitch * 2.76 * t))
                    + (0.2 * Math.Sin(Math.Tau * pitch * 2 * t))
                )
        );

    /// <summary>
    /// One Bell per pitch, each a step later. Notes ring on over the next ones, and the whole lasts
    /// (number - 1) * step + 1.5 * length: three pitches with step 0.07 and length 0.5 take 0.89 s.
    /// </summary>
    public Tape Arpeggio(double at, double step, double length, double volume, params double[] pitches)
    {
        for (var i = 0; i < pitches.Length; i++)
        {
            Bell(at + (i * step), pitches[i], length, volume);
        }

        return this;
    }

    /// <summary>A switch.</summary>
    public Tape Tick(double at, double pitch, double volume) =>
        Add(at, 0.03, t => volume * Math.Exp(-t * 220) * (Math.Sin(Math.Tau * pitch * t) + (0.5 * ((random.NextDouble() * 2) - 1))));

    /// <summary>A blow that is felt more than heard.</summary>
    public Tape Thud(double at, double pitch, double volume, double length = 0.45) =>
        Add(
            at,
            length,
            t =>
                volume
                * Math.Exp(-t * 5 / length)
                * Math.Min(1, t * 600)
                * Math.Sin(Math.Tau * pitch * (t + (0.06 * (1 - Math.Exp(-t * 30)))))
        );

    /// <summary>Rain on tin.</summary>
    public Tape Drop(double at, double pitch, double volume) =>
        Add(at, 0.02, t => volume * Math.Exp(-t * 300) * Math.Min(1, t * 2000) * Math.Sin(Math.Tau * pitch * t));

    /// <summary>
    /// A sine that glides evenly in hertz from one pitch to the other, swelling to its loudest in
    /// the middle.
    /// </summary>
    public Tape Sweep(double at, double from, double to, double length, double volume)
    {
        // Cycles completed so far, added up sample by sample. Putting the moving pitch straight
        // into sin(pitch * t) would glide twice as far: 300 to 900 would end at 1500 Hz. This
        // relies on Add asking for each sample once and in order.
        var phase = 0.0;
        return Add(
            at,
            length,
            t =>
            {
                phase += (from + ((to - from) * t / length)) / Rate;
                // The half sine over the length starts and ends at zero, so neither end clicks.
                return volume * Math.Sin(Math.PI * t / length) * Math.Sin(Math.Tau * phase);
            }
        );
    }

    /// <summary>A horn or a warning.</summary>
    public Tape Reed(double at, double pitch, double length, double volume) =>
        Add(
            at,
            length,
            t =>
                volume
                * Math.Min(1, Math.Min(t, length - t) * 30)
                * (
                    Math.Sin(Math.Tau * pitch * t)
                    + (0.5 * Math.Sin(Math.Tau * pitch * 2 * t))
                    + (0.35 * Math.Sin(Math.Tau * pitch * 3.01 * t))
                    + (0.2 * Math.Sin(Math.Tau * pitch * 5 * t))
                )
                / 1.6
        );

    /// <summary>A horn with its octave, which no music covers.</summary>
    public Tape Siren(double at, double pitch, double length, double volume) =>
        Reed(at, pitch, length, volume).Reed(at, pitch * 2.01, length, volume * 0.7);

    /// <summary>Air: noise through a filter that moves from one pitch to another.</summary>
    public Tape Wind(double at, double length, double from, double to, double volume)
    {
        // The filter's memory, which belongs to this one call. It carries over from sample to
        // sample, so the wave function has to run in order.
        double low = 0,
            band = 0;
        return Add(
            at,
            length,
            t =>
            {
                // Moves by equal ratios, as the ear hears pitch: from 400 to 2400 the middle is
                // about 980 Hz, not 1400. Both ends must be above zero.
                var pitch = from * Math.Pow(to / from, t / length);
                // How far the filter moves per sample, which grows with pitch. The cap at 9000 Hz
                // holds it below 1.2, because this kind of filter runs away when the step gets too
                // large.
                var strength = 2 * Math.Sin(Math.PI * Math.Min(pitch, 9000) / Rate);
                low += strength * band;
                // Fresh noise from -1 to 1 feeds the band. The 0.6 is the damping: less of it
                // would make the air whistle more clearly at its pitch.
                band += strength * ((random.NextDouble() * 2) - 1 - low - (0.6 * band));
                // Full strength is reached after 4 ms and then falls to nothing at the end. Add
                // keeps t below length, so the base of the power never turns negative, which would
                // give NaN.
                return volume * Math.Min(1, t * 250) * Math.Pow(1 - (t / length), 1.3) * band * 1.6;
            }
        );
    }

    /// <summary>Noise that is softer to both sides of a pitch: steady, or coming and going like waves.</summary>
    public Tape Hiss(double at, double length, double pitch, double volume, double wave = double.PositiveInfinity)
    {
        // Memory of three smoothing steps in a row. There is no fade at either end, so the recipes
        // that use this finish with GoRound to join end and beginning.
        double low = 0,
            lower = 0,
            bass = 0;
        // Shares by which the smoothers follow their input, for a cutoff at pitch and one at a
        // third of it. At 1500 Hz they are about 0.21 and 0.07.
        var (above, below) = (Math.Tau * pitch / Rate, Math.Tau * pitch / 3 / Rate);
        return Add(
            at,
            length,
            t =>
            {
                low += above * ((random.NextDouble() * 2) - 1 - low);
                lower += above * (low - lower);
                bass += below * (lower - bass);
                // Subtracting the deeper smoothing leaves what lies roughly between the two
                // cutoffs. The last factor swings between 1 and 0.2 once per wave seconds. With
                // the default infinite wave, t / wave is 0, the cosine stays 1 and the hiss is
                // steady.
                return volume * 4 * (lower - bass) * (0.6 + (0.4 * Math.Cos(Math.Tau * t / wave)));
            }
        );
    }

    /// <summary>Blades over the roof, getting louder or softer.</summary>
    public Tape Rotor(double at, double length, double from, double to)
    {
        // Blade strokes per second. The looped recipes keep 2.4 and 3 seconds, which hold 24 and
        // 30 whole strokes, so the beat runs on across the seam. A new loop length or rate should
        // keep that a whole number.
        const double Beats = 10;
        double low = 0;
        return Add(
            at,
            length,
            t =>
            {
                low += 0.09 * ((random.NextDouble() * 2) - 1 - low);
                // Lifts the sine into 0 to 1 and then narrows it: halfway up, 0.5 becomes 0.125,
                // which leaves short strokes with quiet between them.
                var blade = Math.Pow((Math.Sin(Math.Tau * Beats * t) + 1) / 2, 3);
                // Here from and to are volumes, not pitches as in Sweep and Wind. The 55 Hz hum
                // runs steadily under the chopped noise.
                return (from + ((to - from) * t / length)) * ((4.5 * low * blade) + (0.15 * Math.Sin(Math.Tau * 55 * t)));
            }
        );
    }

    /// <summary>For a loop of so many seconds: what lies beyond them fades into its beginning.</summary>
    public Tape GoRound(double seconds)
    {
        // The tape must be at least this long. If it is shorter, rest is negative and RemoveRange
        // throws. A seven second tape with a loop of six leaves one second, 44100 samples, to
        // blend in.
        var length = (int)(seconds * Rate);
        var rest = samples.Count - length;
        for (var i = 0; i < rest; i++)
        {
            var part = (double)i / rest;
            // At the first sample the old beginning has weight 0 and the tail weight 1, so it is
            // just what followed the last sample kept, and the seam is smooth. The squares of the
            // two weights add up to 1, which keeps unrelated noise equally strong during the fade.
            samples[i] = (float)((samples[i] * Math.Sqrt(part)) + (samples[length + i] * Math.Sqrt(1 - part)));
        }

        samples.RemoveRange(length, rest);
        goesRound = true;
        return this;
    }

    /// <summary>As loud as wanted, in dB; faster is higher and shorter.</summary>
    public float[] Finish(double loudness, double speed)
    {
        // Highest sample value allowed after scaling, which leaves headroom below full scale.
        const float MostPeak = 0.8f;
        // The encoder rings a little beyond the last sample; cut off, that would click.
        var silence = goesRound ? 0 : Rate / 50;
        // Speed divides the length: one second at 0.91 becomes 48461 samples. The silence of 20 ms
        // comes on top and is not stretched.
        var played = new float[(int)(samples.Count / speed) + silence];
        for (var i = 0; i < played.Length - silence; i++)
        {
            // Where output sample i falls on the tape, split into index and fraction. At speed
            // 1.08, sample 10 reads position 10.8: index 10, and 0.8 of the way to 11.
            var (at, part) = ((int)(i * speed), (float)(i * speed % 1));
            // A straight line between two neighbours. The remainder keeps the neighbour of the
            // last sample in range, and in a loop the first sample is the right one to follow it.
            played[i] = samples[at] + (part * (samples[(at + 1) % samples.Count] - samples[at]));
        }

        // The smaller factor wins. For -20 dB the target is 0.1, so a measured 0.05 asks for a
        // factor of 2, but with a peak of 0.5 only 1.6 is allowed. A sound with sharp peaks can
        // therefore end up softer than its level in the table.
        var scale = Math.Min((float)Math.Pow(10, loudness / 20) / Heard(played), MostPeak / played.Max(Math.Abs));
        return [.. played.Select(sample => sample * scale)];
    }

    /// <summary>The strength of the loudest fifth of a second. The ear makes little of what lies below 100 Hz.</summary>
    static float Heard(float[] played)
    {
        const double Bass = Math.Tau * 100 / Rate;
        const int Window = Rate / 5;
        var powers = new double[played.Length];
        double first = 0,
            second = 0,
            power = 0,
            most = 0;
        for (var i = 0; i < played.Length; i++)
        {
            // A smoother that follows only the slow movement. What is left after subtracting it is
            // the sound without its bass, and the second round below does this again for a steeper
            // cut.
            first += Bass * (played[i] - first);
            var above = played[i] - first;
            second += Bass * (above - second);
            powers[i] = (above - second) * (above - second);
            // Running sum over the last 8820 samples: the new square comes in and the one that
            // leaves the window goes out, so the window need not be added up afresh each time.
            power += powers[i] - (i >= Window ? powers[i - Window] : 0);
            most = Math.Max(most, power);
        }

        // Divides by the full window even when the sound is shorter, so a brief tick counts as if
        // silence filled the rest of the fifth of a second, and is scaled up accordingly.
        return (float)Math.Sqrt(most / Window);
    }

    /// <summary>
    /// All the sounds above end here. The wave gets the time since its own start, not since the
    /// start of the tape, and is called once per sample in rising order, which the filters and
    /// Sweep's phase depend on. The start must not be negative.
    /// </summary>
    Tape Add(double at, double length, Func<double, double> wave)
    {
        var (start, count) = ((int)(at * Rate), (int)(length * Rate));
        // Fills up with silence as far as the sound reaches, even if its volume is 0. That is how
        // Tick(2.4, 100, 0) stretches a warning to 2.43 s and sets the pause before it repeats.
        while (samples.Count < start + count)
        {
            samples.Add(0);
        }

        for (var i = 0; i < count; i++)
        {
            // Adds to what is there instead of replacing it, so overlapping sounds mix.
            samples[start + i] += (float)wave((double)i / Rate);
        }

        return this;
    }
}
