using Veltrane.Gallery;

// gallery [PAGE] [--shots FOLDER]: shows everything that screens are made of. With --shots it saves a picture of each page, or of
// those whose names begin with PAGE, and ends; on a machine without a display run it under xvfb-run. --language ko: in Korean.
// --strips WORD...: only the strips of effects with such a word in their names. --preview: the scenes in which effects are tried out.
var (shots, language) = (ValueOf("--shots"), ValueOf("--language"));
string[] words = [.. args.Where(argument => !argument.StartsWith('-') && argument != shots && argument != language)];
var hasStrips = args.Contains("--strips");
GalleryContent.Strips = hasStrips ? words : [];
var wanted = hasStrips ? "STRIPS" : words.FirstOrDefault() ?? "";
if (!RaylibPlatform.HasDisplay)
{
    Console.Error.WriteLine(
        "There is no display. Try: xvfb-run -a -s \"-screen 0 1280x720x24\" dotnet run --project tests/Gallery -- --shots FOLDER"
    );
    return 1;
}

GalleryContent.Open(language == "ko" ? ZVM_NATIONAL_CODE.NNC_KOREA : ZVM_NATIONAL_CODE.NNC_ENG);
using var loop = new GameLoop(
    new RaylibPlatform("Veltrane gallery", hasStrips ? 1920 : 1280, hasStrips ? 1080 : 720, sound: shots is null)
);
App.FrameRate = 60;
GalleryPlayer.SignIn();
if (args.Contains("--preview"))
{
    World.OpenScene(AssetSource.Load<Layout>("preview", wanted.Length > 0 ? wanted : "EFFECTS"), isAdditive: false);
    loop.Run();
    return 0;
}

var browser = AssetSource.Load<Layout>("gallery", "BROWSER")!.Create().GetComponent<PageBrowser>()!;
browser.Open(wanted);
if (shots is not null)
{
    return new PagePhotographer(loop, browser, shots).TakeAll(wanted) ? 0 : 1;
}

loop.Run();
return 0;

string? ValueOf(string option) => Array.IndexOf(args, option) is >= 0 and var at ? args.ElementAtOrDefault(at + 1) : null;
