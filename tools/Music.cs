// Plays the scores beside the game's music: dotnet run tools/Music.cs [NAME ...]. Needs ffmpeg, oggenc (package vorbis-tools), fluidsynth
// and musescore-general-soundfont-small, whose instruments are under the MIT licence. The game needs none of them.
//
// A score is text, a bar between strokes:
//   tempo 120, beats 3, swing 0.6 (how much of a beat its first half takes)
//   voice NAME program 73 level -6 side 0.2 room 0.4 octave 1 sung      an instrument (General MIDI); level in dB; `sung` swells
//   line NAME ...                                                       bars of notes or chords under a name; NAME+12 is an octave higher
//   grid NAME 12 x--. R X.x. kick X...                                  steps of a bar: what sounds (notes of the chord from below; R, F,
//                                                                       N, O: its root, fifth, a step to the next root, the octave;
//                                                                       drums), and when: X loud, x, o soft, - held
//   section, then `chords ...` and for each voice: NAME STRENGTH BARS   grids alone are repeated to the section's end
using System.Diagnostics;
using System.Globalization;

var folder = Path.Combine(Directory.GetCurrentDirectory(), "content", "sounds", "ab_music");
var scores = Directory
    .EnumerateFiles(folder, "*.score", SearchOption.AllDirectories)
    .Where(path => args.Length == 0 || args.Contains(Path.GetFileNameWithoutExtension(path)));
Parallel.ForEach(
    scores,
    new() { MaxDegreeOfParallelism = 3 },
    path => Recording.Make(Score.Read(path), Path.ChangeExtension(path, ".ogg"))
);

/// <summary>Times in seconds, strength from 1 to 127.</summary>
sealed record Note(double Start, double Length, int Key, int Strength);

/// <param name="Side">-1 is left.</param>
/// <param name="Room">How much of the room is heard.</param>
sealed record Voice(string Name, int Program, double Level, double Side, double Room, int Octave, bool IsSung)
{
    public bool IsDrums => Name == "drums";
}

sealed class Score
{
    static readonly Dictionary<string, int> Drums = new()
    {
        ["kick"] = 36,
        ["rim"] = 37,
        ["snare"] = 38,
        ["tap"] = 38,
        ["clap"] = 39,
        ["swirl"] = 40,
        ["low"] = 41,
        ["hat"] = 42,
        ["tip"] = 42,
        ["middle"] = 45,
        ["open"] = 46,
        ["crash"] = 49,
        ["high"] = 50,
        ["ride"] = 51,
        ["tambourine"] = 54,
        ["bongo"] = 60,
        ["conga"] = 63,
        ["shaker"] = 70,
        ["clave"] = 75,
        ["block"] = 76,
        ["triangle"] = 81,
    };

    // Semitones above the root. Those of four notes leave it to the bass.
    static readonly Dictionary<string, int[]> Chords = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["sus2"] = [0, 2, 7],
        ["sus4"] = [0, 5, 7],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["add9"] = [0, 2, 4, 7],
        ["madd9"] = [0, 2, 3, 7],
        ["dim"] = [0, 3, 6, 9],
        ["m7b5"] = [0, 3, 6, 10],
        ["m9"] = [3, 7, 10, 14],
        ["maj9"] = [4, 7, 11, 14],
        ["13"] = [4, 9, 10, 14],
        ["7b9"] = [4, 7, 10, 13],
        ["sus"] = [5, 7, 10, 14],
    };

    readonly Dictionary<string, string[]> lines = [];
    readonly Dictionary<string, List<(string Tones, string Steps)>> grids = [];
    readonly List<(string Voice, int Bar, int Strength, string Text)> bars = [];
    readonly List<string> chords = [];
    int beats = 4;
    double tempo = 90;
    double swing = 0.5;

    public List<Voice> Voices { get; } = [];

    public double Seconds => chords.Count * beats * 60 / tempo;

    public static Score Read(string path)
    {
        var score = new Score();
        var section = 0;
        foreach (var (number, line) in File.ReadLines(path).Index().Where(line => line.Item.Length > 0 && line.Item[0] != '#'))
        {
            try
            {
                score.Read(line.Split(' ', StringSplitOptions.RemoveEmptyEntries), ref section);
            }
            catch (Exception wrong) when (wrong is FormatException or KeyNotFoundException or ArgumentException or IndexOutOfRangeException)
            {
                throw new InvalidDataException($"{path}:{number + 1}: {wrong.Message}", wrong);
            }
        }

        return score;
    }

    void Read(string[] words, ref int section)
    {
        string Of(string name, string other) => words.SkipWhile(word => word != name).Skip(1).FirstOrDefault(other);
        switch (words[0])
        {
            case "tempo":
                tempo = Number(words[1]);
                break;
            case "beats":
                beats = int.Parse(words[1]);
                break;
            case "swing":
                swing = Number(words[1]);
                break;
            case "voice":
                Voices.Add(
                    new(
                        words[1],
                        int.Parse(Of("program", "0")),
                        Number(Of("level", "0")),
                        Number(Of("side", "0")),
                        Number(Of("room", "0")),
                        int.Parse(Of("octave", "0")),
                        words.Contains("sung")
                    )
                );
                break;
            case "line":
                lines[words[1]] = [.. BarsOf(words[2..])];
                break;
            case "grid":
                grids[words[1]] = [.. words[2..].Chunk(2).Select(pair => (pair[0], pair[1]))];
                break;
            case "section":
                section = chords.Count;
                break;
            case "chords":
                chords.AddRange(BarsOf(words[1..]));
                break;
            default:
                Write(Voices.First(voice => voice.Name == words[0]).Name, section, int.Parse(words[1]), [.. BarsOf(words[2..])]);
                break;
        }
    }

    void Write(string voice, int section, int strength, string[] texts)
    {
        var room = chords.Count - section;
        var count = texts.All(text => text == "-" || grids.ContainsKey(text)) ? room : texts.Length;
        if (count > room)
        {
            throw new FormatException($"{count} bars for {room} chords");
        }

        for (var i = 0; i < count; i++)
        {
            var text = texts[i % texts.Length];
            if (text != "-" && !grids.ContainsKey(text) && Math.Abs(Melody(text).Sum(note => note.Length) - beats) > 0.01)
            {
                throw new FormatException($"not {beats} beats: {text}");
            }

            bars.Add((voice, section + i, strength, text));
        }
    }

    IEnumerable<string> BarsOf(string[] words)
    {
        foreach (var bar in string.Join(' ', words).Split(" | "))
        {
            var (name, shift) = bar.Split('+') is [var one, var up] ? (one, int.Parse(up)) : (bar, 0);
            foreach (var text in lines.TryGetValue(name, out var line) ? line : [bar])
            {
                yield return shift == 0 || text == "-" ? text : string.Join(' ', text.Split(' ').Select(note => Raise(note, shift)));
            }
        }
    }

    static string Raise(string note, int semitones) => note[0] == '-' ? note : $"{semitones}^{note}";

    /// <summary>Notes without a length are a beat long; a rest has no key.</summary>
    static IEnumerable<(int? Key, double Length)> Melody(string text) =>
        text.Split(' ').Select(note => note.Split(':')).Select(note => (KeyOf(note[0]), note.Length > 1 ? Number(note[1]) : 1));

    public IEnumerable<Note> NotesOf(Voice voice)
    {
        // People are never quite on the beat, nor twice equally loud.
        var random = new Random(voice.Name.Sum(letter => letter));
        double Loose(double most) => (random.NextDouble() + random.NextDouble() - 1) * most;
        double Swung(double beat)
        {
            var part = beat - Math.Floor(beat);
            return Math.Floor(beat) + (part < 0.5 ? part * 2 * swing : swing + ((part - 0.5) * 2 * (1 - swing)));
        }

        Note Make(int bar, double beat, double length, int key, double strength)
        {
            var accent =
                beat == 0 ? 5
                : beat % 1 == 0 ? 0
                : -4;
            var start = (((bar * beats) + Swung(beat)) * 60 / tempo) + Loose(0.008);
            return new(
                Math.Max(0, start),
                length * 60 / tempo,
                key + (12 * voice.Octave),
                (int)Math.Clamp(strength + accent + Loose(7), 1, 127)
            );
        }

        var voicings = Voicings();
        foreach (var (_, bar, strength, text) in bars.Where(bar => bar.Voice == voice.Name && bar.Text != "-"))
        {
            foreach (
                var note in grids.TryGetValue(text, out var grid)
                    ? grid.SelectMany(line => Struck(bar, strength, line))
                    : Sung(bar, strength, text)
            )
            {
                yield return note;
            }
        }

        // A line of a grid: x and o are struck, and held through the dashes behind them.
        IEnumerable<Note> Struck(int bar, double strength, (string Tones, string Steps) line)
        {
            var step = (double)beats / line.Steps.Length;
            int[] keys = Drums.TryGetValue(line.Tones, out var drum)
                ? [drum]
                : [.. line.Tones.Select(tone => char.IsDigit(tone) ? voicings[bar][tone - '1'] : BassKey(bar, tone))];
            foreach (var (at, mark) in line.Steps.Index().Where(one => one.Item is 'X' or 'x' or 'o'))
            {
                var held = 1 + line.Steps.Skip(at + 1).TakeWhile(next => next == '-').Count();
                var force = mark switch
                {
                    'X' => strength + 14,
                    'o' => strength - 16,
                    _ => strength,
                };
                foreach (var (i, key) in keys.Index())
                {
                    // A hand does not strike all keys at once.
                    var note = Make(bar, at * step, held * step, key, force);
                    yield return note with
                    {
                        Start = note.Start + (i * 0.006),
                    };
                }
            }
        }

        IEnumerable<Note> Sung(int bar, double strength, string text)
        {
            var beat = 0.0;
            foreach (var (key, length) in Melody(text))
            {
                if (key is { } sounding)
                {
                    yield return Make(bar, beat, length, sounding, strength + ((sounding - 72) / 3.0));
                }

                beat += length;
            }
        }
    }

    /// <summary>Each chord lies as near to the one before as it can. A fourth note that a chord lacks is its lowest, an octave up.</summary>
    List<int[]> Voicings()
    {
        List<int[]> all = [];
        int[] before = [55, 59, 62, 67];
        foreach (var chord in chords)
        {
            var (root, kind) = Letter(chord);
            var tones = Chords[kind].Select(step => (root + step) % 12).ToArray();
            before = Enumerable
                .Range(50, 14)
                .Where(lowest => tones.Contains(lowest % 12))
                .Select(lowest =>
                    tones.Select(tone => lowest + ((tone - (lowest % 12) + 12) % 12)).Append(lowest + 12).Order().Take(4).ToArray()
                )
                .MinBy(keys => keys.Zip(before, (one, other) => Math.Abs(one - other)).Sum() + Math.Abs(keys[0] - 55))!;
            all.Add(before);
        }

        return all;
    }

    int BassKey(int bar, char tone)
    {
        int Root(int at) => 28 + ((Letter(chords[at % chords.Count]).Step + 8) % 12);
        var (root, next) = (Root(bar), Root(bar + 1));
        return tone switch
        {
            'R' => root,
            'O' => root + 12,
            'F' => root + (chords[bar].Contains("b5") || chords[bar].Contains("dim") ? 6 : 7),
            'N' => next > root ? next - 1 : next + 1,
            _ => throw new InvalidDataException($"no tone {tone}"),
        };
    }

    static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);

    static int? KeyOf(string name)
    {
        if (name == "-")
        {
            return null;
        }

        var (shift, note) = name.Split('^') is [var up, var raised] ? (int.Parse(up), raised) : (0, name);
        var (step, octave) = Letter(note);
        return (12 * (int.Parse(octave) + 1)) + step + shift;
    }

    /// <summary>Semitones above C of the letter that a name begins with, and the rest of the name.</summary>
    static (int Step, string After) Letter(string name)
    {
        var step = "C.D.EF.G.A.B".IndexOf(name[0]);
        var shift = name.Length > 1 ? "b.#".IndexOf(name[1]) : -1;
        return step < 0 || name[0] == '.'
            ? throw new FormatException($"no note: {name}")
            : (step + (shift < 0 ? 0 : shift - 1), name[(shift < 0 ? 1 : 2)..]);
    }
}

static class Recording
{
    const int Rate = 44100;
    const int DrumChannel = 9;
    const double Loudness = -22;
    const string SoundFont = "/usr/share/sounds/sf3/MuseScore_General_Lite.sf3";

    public static void Make(Score score, string path)
    {
        var folder = Directory.CreateTempSubdirectory("music").FullName;
        var (midi, raw) = (Path.Combine(folder, "notes.mid"), Path.Combine(folder, "sound.raw"));
        File.WriteAllBytes(midi, ToMidi(score));
        string[] room =
        [
            "-o",
            "synth.reverb.room-size=0.75",
            "-o",
            "synth.reverb.damp=0.4",
            "-o",
            "synth.reverb.width=0.9",
            "-o",
            "synth.reverb.level=0.7",
        ];
        Run(
            "fluidsynth",
            ["-niq", "-C", "0", "-g", "0.6", .. room, "-r", $"{Rate}", "-O", "float", "-T", "raw", "-F", raw, SoundFont, midi]
        );

        var samples = GoRound(File.ReadAllBytes(raw), score.Seconds);
        Write(raw, samples);
        string[] format = ["-f", "f32le", "-ar", $"{Rate}", "-ac", "2", "-i", raw];
        // The summary's first figure is the loudness of the whole, in LUFS.
        var said = Run("ffmpeg", ["-hide_banner", "-nostats", .. format, "-af", "ebur128=framelog=verbose", "-f", "null", "-"]);
        var loudness = double.Parse(
            said[(said.LastIndexOf("I:", StringComparison.Ordinal) + 2)..].Split("LUFS")[0],
            CultureInfo.InvariantCulture
        );
        var gain = (float)Math.Pow(10, (Loudness - loudness) / 20);
        Write(raw, [.. samples.Select(sample => Math.Clamp(sample * gain, -0.98f, 0.98f))]);
        var wav = Path.Combine(folder, "sound.wav");
        Run("ffmpeg", ["-v", "error", .. format, "-c:a", "pcm_s16le", wav]);
        // A fixed serial number: the same score gives the same file.
        Run("oggenc", ["-Q", "-q", "2", "-s", "1", "-o", path, wav]);
        Directory.Delete(folder, recursive: true);
        Console.WriteLine(
            $"{Path.GetFileName(path)}: {score.Seconds:0} s, peak {gain * samples.Max(Math.Abs):0.00}, {new FileInfo(path).Length / 1024} KB"
        );
    }

    static string Run(string program, IEnumerable<string> options)
    {
        using var process = Process.Start(new ProcessStartInfo(program, options) { RedirectStandardError = true })!;
        var said = process.StandardError.ReadToEnd();
        process.WaitForExit();
        return process.ExitCode == 0 ? said : throw new InvalidOperationException($"{program}: {said}");
    }

    static void Write(string path, float[] samples)
    {
        var data = new byte[samples.Length * sizeof(float)];
        Buffer.BlockCopy(samples, 0, data, 0, data.Length);
        File.WriteAllBytes(path, data);
    }

    /// <summary>What rings on at the end is heard at the beginning, so that the piece goes round without a seam.</summary>
    static float[] GoRound(byte[] played, double seconds)
    {
        var all = new float[played.Length / sizeof(float)];
        Buffer.BlockCopy(played, 0, all, 0, all.Length * sizeof(float));
        var round = new float[(int)Math.Round(seconds * Rate) * 2];
        for (var i = 0; i < all.Length; i++)
        {
            round[i % round.Length] += all[i];
        }

        // The encoder does not know that the end meets the beginning: what little it leaves there would tick.
        const int Edge = Rate / 250;
        for (var i = 0; i < Edge * 2; i++)
        {
            var gain = (float)Math.Pow(Math.Sin(Math.PI / 2 * (i / 2) / Edge), 2);
            round[i] *= gain;
            round[^(i + 1)] *= gain;
        }

        return round;
    }

    // A tick is a millisecond.
    static byte[] ToMidi(Score score)
    {
        List<(double At, int Order, byte[] Bytes)> events = [];
        var channels = Enumerable.Range(0, 16).Where(channel => channel != DrumChannel).GetEnumerator();
        foreach (var voice in score.Voices)
        {
            var channel = voice.IsDrums || !channels.MoveNext() ? DrumChannel : channels.Current;
            void Control(double at, int number, double value) =>
                events.Add((at, 1, [(byte)(0xB0 | channel), (byte)number, (byte)Math.Clamp(value, 0, 127)]));

            events.Add((0, 0, [(byte)(0xC0 | channel), (byte)voice.Program]));
            Control(0, 7, 127 * Math.Pow(10, voice.Level / 40));
            Control(0, 10, 64 + (63 * voice.Side));
            Control(0, 91, 127 * voice.Room);
            var notes = score.NotesOf(voice).OrderBy(note => note.Start).ToList();
            foreach (var note in notes)
            {
                // A key that is struck again is let go first.
                var again = notes
                    .Where(other => other.Key == note.Key && other.Start > note.Start)
                    .Select(other => other.Start)
                    .FirstOrDefault(1e9);
                var end = Math.Max(note.Start + 0.02, Math.Min(note.Start + (note.Length * 0.97), again - 0.005));
                events.Add((note.Start, 2, [(byte)(0x90 | channel), (byte)note.Key, (byte)note.Strength]));
                events.Add((end, 0, [(byte)(0x80 | channel), (byte)note.Key, 64]));

                // A breath or a bow swells into a long note and lets it tremble towards its end.
                for (var t = 0.0; voice.IsSung && t < note.Length; t += 0.03)
                {
                    Control(note.Start + t, 11, 92 + (32 * Math.Sin(Math.PI * Math.Pow(t / note.Length, 0.6)) * Math.Min(1, note.Length)));
                    Control(note.Start + t, 1, note.Length > 0.9 ? 40 * Math.Clamp((t - 0.4) * 1.6, 0, 1) : 0);
                }
            }
        }

        // The room rings on.
        events.Add((score.Seconds + 6, 3, [0xB0, 7, 100]));
        return Track(events);
    }

    static byte[] Track(List<(double At, int Order, byte[] Bytes)> events)
    {
        // A second of 1000 ticks is one beat.
        List<byte> track = [0, 0xFF, 0x51, 3, 0x0F, 0x42, 0x40];
        var before = 0;
        foreach (var (at, _, bytes) in events.OrderBy(one => (int)(one.At * 1000)).ThenBy(one => one.Order))
        {
            var (now, wait) = ((int)(at * 1000), (int)(at * 1000) - before);
            for (var shift = 21; shift > 0; shift -= 7)
            {
                if (wait >> shift > 0)
                {
                    track.Add((byte)(0x80 | ((wait >> shift) & 0x7F)));
                }
            }

            track.Add((byte)(wait & 0x7F));
            track.AddRange(bytes);
            before = now;
        }

        track.AddRange([0, 0xFF, 0x2F, 0]);
        byte[] Number(int value) => [(byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value];
        return [.. "MThd"u8, 0, 0, 0, 6, 0, 0, 0, 1, 1000 >> 8, 1000 & 0xFF, .. "MTrk"u8, .. Number(track.Count), .. track];
    }
}
