// Hums the voice lines: dotnet run tools/Voices.cs [SPEAKER]. Needs oggenc (package vorbis-tools).
// Every text whose key is BUNDLE@CLIP, with VOICE_ in the bundle's name, becomes that clip: a murmur with the syllables and
// the tune of its English caption, in the timbre of its speaker. Clips that exist are kept, unless their speaker is named.
using System.Diagnostics;
using System.Text.RegularExpressions;

// Turns captions into wordless voice clips, working on paths relative to the current directory.
// The loop at the top reads the tab-separated texts, picks a speaker for each voice key and hands
// the caption to Hum. Hum cuts it into syllables and has Syllable synthesise each as mono samples,
// which Save levels and pipes to oggenc. Hum and Syllable draw from one Random seeded by the
// caption, so a caption and timbre give the same samples each run, and adding or reordering a draw
// alters the sounds after it.
const int Rate = 11025;
const int MostSyllables = 10;

// Pitch in hertz, the length of the throat (1 is a man's, less is shorter), syllables a second, how far the tune moves.
var speakers = new Dictionary<string, Timbre>
{
    ["MAREN"] = new(205, 0.88, 7.5, 0.10),
    ["TOBIN"] = new(108, 1.02, 7, 0.09, Breath: 0.25),
    ["ILSE"] = new(255, 0.84, 6, 0.12, Breath: 0.2),
    ["DARIO"] = new(84, 1.1, 5.5, 0.06),
    ["SUNA"] = new(190, 0.86, 5.5, 0.03, Breath: 0.4),
    ["PIKE"] = new(215, 0.92, 10, 0.22),
    ["WREN"] = new(345, 0.76, 9.5, 0.2),
    ["GRETA"] = new(180, 0.92, 6.5, 0.14, Quaver: 0.025),
    ["LUCAN"] = new(128, 0.98, 6.5, 0.15),
    ["LUCAN_UNLIT"] = new(92, 1.04, 5, 0.05, Breath: 0.6),
    ["NOOR"] = new(172, 0.9, 6, 0.06),
    ["VESPER"] = new(198, 0.85, 6, 0.17, Breath: 0.3),
    ["MIRA"] = new(262, 0.87, 5.5, 0.24, Quaver: 0.03),
    ["CASS"] = new(168, 0.94, 8, 0.18, Breath: 0.2),
    ["YUL"] = new(152, 0.93, 8.5, 0.16, Breath: 0.3),
    ["BRAM"] = new(92, 1.12, 5, 0.08, Breath: 0.15),
    ["ODA"] = new(290, 0.81, 8.5, 0.15),
    ["SIGNE"] = new(232, 0.85, 5.5, 0.08),
    ["INES"] = new(212, 0.89, 8.5, 0.07),
    ["ABEL"] = new(118, 1.05, 5, 0.1, Breath: 0.3, Quaver: 0.04),
    ["COLM"] = new(245, 0.86, 9, 0.17, Quaver: 0.015),
    ["EMMER"] = new(222, 0.86, 9.5, 0.16),
    ["AMBROSE"] = new(112, 1.04, 4.8, 0.1, Breath: 0.35),
    ["JEM"] = new(318, 0.79, 10, 0.2),
    ["CORDELIA"] = new(186, 0.89, 5.5, 0.13, Quaver: 0.03),
    ["DAGNY"] = new(142, 1, 5.8, 0.1),
    ["LAZLO"] = new(136, 0.97, 6.8, 0.2, Breath: 0.2),
    ["WICK"] = new(98, 1.12, 4.6, 0.09, Breath: 0.6, Quaver: 0.02),
    ["ROZA"] = new(184, 0.91, 7, 0.07),
    ["NELL"] = new(206, 0.9, 5.6, 0.08, Breath: 0.35),
    ["SILAS"] = new(122, 0.97, 5.6, 0.05, Breath: 0.4),
    ["CINDERS"] = new(372, 0.74, 9.5, 0.26),
    ["BRASS_FOUR"] = new(65, 1.25, 4.5, 0.12, IsMachine: true),
    ["KITE"] = new(520, 0.7, 12, 0.3, IsMachine: true),
    ["OLD_DOROTHY"] = new(147, 1, 5, 0.2, Quaver: 0.05, IsMachine: true),
    ["HOB"] = new(392, 0.8, 7, 0.2, IsMachine: true),
    ["OTTO"] = new(196, 0.9, 11, 0.25, IsMachine: true),
    ["PHAROS"] = new(73, 1.3, 3.8, 0.08, IsMachine: true),
    ["NEEDLE"] = new(330, 0.78, 12, 0.1, IsMachine: true),
    ["CHIME"] = new(440, 0.74, 11, 0.28, IsMachine: true),
    ["OPR_HALE"] = new(132, 0.98, 8, 0.13, Breath: 0.3),
    ["OPR_JUNE"] = new(238, 0.85, 7.5, 0.08),
    ["OPR_SABLE"] = new(178, 0.9, 9, 0.1),
    ["OPR_VIGIL"] = new(275, 0.82, 4.8, 0.04, Breath: 0.55),
    ["PAPER"] = new(300, 0.8, 10, 0.2, Breath: 2),
    ["STORE_VEZAZO"] = new(325, 0.78, 9.5, 0.22),
    ["MACHINE_GAP"] = new(175, 0.95, 9, 0.12, IsMachine: true),
    ["OPERATOR_LENA"] = new(246, 0.85, 7.5, 0.13),
    ["OPERATOR_CHLOE"] = new(270, 0.83, 9, 0.16),
    ["PROFESSOR_DUROVI"] = new(228, 0.86, 10, 0.26),
    ["BLACKSMITH_RURIDEDIV"] = new(160, 0.95, 7, 0.14, Breath: 0.2),
    ["MANAGER_REZODAZ"] = new(200, 0.88, 8, 0.06),
    ["HANGAR_DAVIVAVA"] = new(258, 0.85, 9, 0.2),
    ["ASSISTANT_LEE_YOON_JUNG"] = new(235, 0.87, 8.5, 0.12, Quaver: 0.02),
    ["STORE_SIGMA"] = new(120, 0.99, 6, 0.17),
    ["DIRECTOR"] = new(158, 0.93, 6, 0.08, Breath: 0.25),
    ["NIGHT_MAYOR"] = new(62, 1.3, 4.5, 0.16, Breath: 0.5, Quaver: 0.03),
};

// The two lowest resonances of each vowel, in a man's throat.
var vowels = new Dictionary<char, (double Low, double High)>
{
    // The keys must cover the letters that the second group in Hum's pattern accepts, as the
    // lookup there has no fallback.
    ['a'] = (730, 1150),
    ['e'] = (520, 1800),
    ['i'] = (320, 2200),
    ['o'] = (480, 850),
    ['u'] = (340, 950),
    ['y'] = (340, 2000),
};

foreach (var cells in Directory.GetFiles("content/texts", "*.tsv").SelectMany(File.ReadLines).Select(line => line.Split('\t')))
{
    if (cells[0].Split('@') is not [var bundle, var clip] || !bundle.Contains("VOICE_", StringComparison.Ordinal))
    {
        continue;
    }

    // The longest name wins because one can begin another: a bundle with _LUCAN_UNLIT also
    // contains _LUCAN. With no match, MaxBy gives null.
    var speaker = speakers.Keys.Where(name => bundle.Contains("_" + name, StringComparison.Ordinal)).MaxBy(name => name.Length);
    var path = Path.Combine("content", "sounds", bundle.ToLowerInvariant(), clip + ".ogg");
    if (speaker is null)
    {
        Console.Error.WriteLine($"{bundle}: nobody of that name has a timbre");
    }
    else if (!File.Exists(path) || args.Contains(speaker))
    {
        Save(path, Hum(cells[1], speakers[speaker]));
    }
}

List<double> Hum(string line, Timbre timbre)
{
    // A sum of character codes is the same in every run, whereas string.GetHashCode varies between
    // processes.
    var random = new Random(line.Sum(letter => letter));
    // Leading consonants, the first vowel of a run, and any punctuation closing the word. An e
    // before that punctuation is silent: "hello there." gives he, llo, there.
    var syllables = Regex.Matches(line.ToLowerInvariant(), @"([^aeiouy\W]*)([aeiouy])[aeiouy]*(?:[^aeiouy\W]*e?([.,!?:]))?");
    var count = Math.Min(syllables.Count, MostSyllables);
    var samples = new List<double>();
    for (var i = 0; i < count; i++)
    {
        // The last syllable hummed takes the caption's last character, so a caption cut at
        // MostSyllables still ends as its question or exclamation would.
        var mark = i == count - 1 ? line[^1..] : syllables[i].Groups[3].Value;
        // The tune sinks along the line: with Lilt 0.1 and ten syllables, the first lies between 1
        // and 1.1 times the pitch, the last between 0.91 and 1.01.
        var tune = 1 + (timbre.Lilt * (random.NextDouble() - (1.0 * i / count)));
        var glide = mark switch
        {
            "?" => 0.3,
            "!" => 0.12,
            "." => -0.14,
            _ => 0,
        };
        // Syllables before a mark are drawn out: at a pace of 8 they last 0.2 seconds, others 0.1
        // to 0.15.
        var seconds = (mark.Length > 0 ? 1.6 : 0.8 + (random.NextDouble() * 0.4)) / timbre.Pace;
        var hisses = syllables[i].Groups[1].Value.IndexOfAny(['s', 't', 'k', 'f', 'c', 'h']) >= 0;
        samples.AddRange(Syllable(timbre, vowels[syllables[i].Groups[2].Value[0]], timbre.Pitch * tune, glide, seconds, hisses, random));
        samples.AddRange(new double[mark.Length > 0 && i < count - 1 ? Rate / 9 : 0]);
    }

    // The encoder rings a little beyond the last syllable; cut off, that would click.
    samples.AddRange(new double[Rate / 20]);
    return samples;
}

// Overtones of the pitch, each as loud as it is near to a resonance of the vowel.
static IEnumerable<double> Syllable(
    Timbre timbre,
    (double Low, double High) vowel,
    double pitch,
    double glide,
    double seconds,
    bool hisses,
    Random random
)
{
    double phase = 0,
        air = 0;
    for (var i = 0; i < seconds * Rate; i++)
    {
        var (t, part) = ((double)i / Rate, i / (seconds * Rate));
        // Machines ignore the glide and snap to whole tones counted from 440 Hz, so 500 becomes
        // about 494. Other voices bend ever faster towards the end: 200 with a glide of 0.3 ends
        // near 260.
        var now = timbre.IsMachine ? 440 * Math.Pow(2, Math.Round(Math.Log2(pitch / 440) * 6) / 6) : pitch * (1 + (glide * part * part));
        now *= 1 + (timbre.Quaver * Math.Sin(Math.Tau * 6.5 * t));
        // Phase is summed step by step because the pitch keeps changing; computing it from t would
        // make the wave jump.
        phase += Math.Tau * now / Rate;

        // The mouth opens into the vowel.
        var low = vowel.Low * (0.55 + (0.45 * Math.Min(1, t * 22))) / timbre.Throat;
        var voice = 0.0;
        // The limit stays below half of Rate, beyond which overtones would fold back as false
        // tones. Machines get odd overtones only, which sounds hollow.
        for (var overtone = 1; overtone * now < 3600; overtone += timbre.IsMachine ? 2 : 1)
        {
            var loudness = 0.25 + Near(overtone * now, low, 110) + (0.7 * Near(overtone * now, vowel.High / timbre.Throat, 170));
            voice += Math.Sin(phase * overtone) * loudness / overtone;
        }

        // Smoothed noise: each sample moves 45% of the way to a new random value.
        air += 0.45 * ((random.NextDouble() * 2) - 1 - air);
        // Zero at the start and near zero at the end, so syllables join without clicks; loudest
        // about 37% of the way through.
        var swell = Math.Pow(Math.Sin(Math.PI * Math.Pow(part, 0.7)), 0.8);
        // The hiss bypasses the swell, which would mute it at the onset, and fades within a few
        // hundredths of a second.
        yield return (swell * (voice + (air * timbre.Breath))) + (hisses ? air * 0.3 * Math.Exp(-t * 70) : 0);
    }

    // Peaks at 3 on the resonance and falls to half of that one width away.
    static double Near(double pitch, double resonance, double width) => 3 / (1 + Math.Pow((pitch - resonance) / width, 2));
}

static void Save(string path, List<double> samples)
{
    Directory.CreateDirectory(Path.GetDirectoryName(path)!);
    // Input is headerless 16-bit mono from standard input. The fixed serial number replaces a
    // random one, which would make the file differ on each run.
    string[] options = ["-Q", "-r", "-C", "1", "-R", $"{Rate}", "-q", "-1", "-s", "1", "-o", path, "-"];
    using var encoder = Process.Start(new ProcessStartInfo("oggenc", options) { RedirectStandardInput = true })!;
    // Disposing the writer closes the pipe, which tells the encoder that the input has ended;
    // waiting for its exit inside this block would hang.
    using (var raw = new BinaryWriter(encoder.StandardInput.BaseStream))
    {
        // The smaller gain wins: strength 0.5 and peak 2 allow 0.32 and 0.4, so 0.32. Peaks thus
        // stay within 0.8 of full scale and the cast to short cannot overflow.
        var gain = short.MaxValue * Math.Min(0.16 / Strength(samples), 0.8 / samples.Max(Math.Abs));
        samples.ForEach(sample => raw.Write((short)(sample * gain)));
    }

    encoder.WaitForExit();
}

/// <summary>Of the loudest fifth of a second. Peaks say little: a deep voice has higher ones than a child's that is as loud.</summary>
static double Strength(List<double> samples)
{
    const int Window = Rate / 5;
    var most = 0.0;
    // Windows overlap by nine tenths, so a loud stretch is not missed by straddling two of them.
    for (var at = 0; at < samples.Count; at += Window / 10)
    {
        most = Math.Max(most, samples.Skip(at).Take(Window).Sum(sample => sample * sample));
    }

    // Windows running past the end are still divided by the full length, so a very short sound
    // counts as quieter.
    return Math.Sqrt(most / Window);
}

/// <summary>
/// Breath scales the noise against the voice; Quaver is the share of the pitch by which it wavers,
/// 6.5 times a second.
/// </summary>
sealed record Timbre(
    double Pitch,
    double Throat,
    double Pace,
    double Lilt,
    double Breath = 0.08,
    double Quaver = 0,
    bool IsMachine = false
);
