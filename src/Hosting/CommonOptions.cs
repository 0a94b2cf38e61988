using System.Globalization;

namespace Veltrane.Hosting;

/// <summary>The part of the command line that the game understands however it is played.</summary>
public record CommonOptions
{
    public const string CommonUsage = """
          --size WxH         of the window (without it: as it was left last; by itself 1280x720)
          --edition NAME     of a publisher, whose services are played by stand-ins (none)
          --language CODE    en, ko or system, where none is stored yet
          --headless         no window, no sound, no pictures
          --developer        the console on F1, the test battle on the title screen; in battles F2, F5 and F6
          --verbose          the whole log in the terminal too
        """;

    public Edition? Edition { get; init; }

    public ZVM_NATIONAL_CODE? Language { get; init; }

    public bool Headless { get; init; }

    public bool IsForDevelopers { get; init; }

    public bool IsVerbose { get; init; }

    /// <summary>Whether the command line names a size.</summary>
    public bool HasSize { get; init; }

    public int Width { get; init; } = 1280;

    public int Height { get; init; } = 720;

    /// <summary>Null when the arguments are not sound; which one is not has been said then.</summary>
    protected static T? Parse<T>(T options, IReadOnlyList<string> arguments)
        where T : CommonOptions
    {
        CommonOptions? read = options;
        for (var i = 0; i < arguments.Count && read is not null; i++)
        {
            var first = i;
            read = read.With(arguments[i]) ?? (i + 1 < arguments.Count ? read.With(arguments[i], arguments[++i]) : null);
            if (read is null && arguments[first] != "--help")
            {
                Console.Error.WriteLine($"Not understood: {string.Join(' ', arguments.Skip(first).Take(2))}");
            }
        }

        return (T?)read;
    }

    /// <summary>Null where no switch has that name.</summary>
    protected virtual CommonOptions? With(string name) =>
        name switch
        {
            "--headless" => this with { Headless = true },
            "--verbose" => this with { IsVerbose = true },
            "--developer" => this with { IsForDevelopers = true },
            _ => null,
        };

    /// <summary>Null where no option has that name, or cannot have that value.</summary>
    protected virtual CommonOptions? With(string name, string value) =>
        name switch
        {
            "--size" => WithSize(value.Split('x')),
            "--language" => WithLanguage(value),
            "--edition" when Edition.Find(value) is { } edition => this with { Edition = edition },
            _ => null,
        };

    /// <summary>Whoever speaks neither of the sample content's languages is better off with English.</summary>
    protected static ZVM_NATIONAL_CODE SystemLanguage =>
        CultureInfo.CurrentUICulture.TwoLetterISOLanguageName == "ko" ? ZVM_NATIONAL_CODE.NNC_KOREA : ZVM_NATIONAL_CODE.NNC_ENG;

    CommonOptions? WithLanguage(string code) =>
        code switch
        {
            "en" => this with { Language = ZVM_NATIONAL_CODE.NNC_ENG },
            "ko" => this with { Language = ZVM_NATIONAL_CODE.NNC_KOREA },
            "system" => this with { Language = SystemLanguage },
            _ => null,
        };

    CommonOptions? WithSize(string[] size) =>
        size.Length == 2
        && int.TryParse(size[0], CultureInfo.InvariantCulture, out var width)
        && int.TryParse(size[1], CultureInfo.InvariantCulture, out var height)
        && width > 0
        && height > 0
            ? this with
            {
                Width = width,
                Height = height,
                HasSize = true,
            }
            : null;
}
