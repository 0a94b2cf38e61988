using System.Numerics;

namespace Veltrane.Engine;

/// <summary>
/// Reads <c>&lt;Particles burst="12..18" shape="Cone" spread="25" life="0.3..0.6" speed="200..500" size="12..24" picture="fx@SPARK"
/// add="true" color="0:#ffffff 1:#ff8000,0" grow="0:1 1:0.2"/&gt;</c>.
/// </summary>
static class ParticleReader
{
    public static ParticleData? Read(AssetFile asset)
    {
        var file = MarkupFile.Parse(asset.Place, asset.Data);
        var data = file.Root is { } root ? Read(root, asset) : null;
        file.LogMistakes();
        return data;
    }

    static ParticleData Read(MarkupElement root, AssetFile asset)
    {
        var bursts = new List<ParticleBurst>();
        if (root.Has("burst"))
        {
            bursts.Add(new ParticleBurst(0, root.Get("burst", new NumberRange(1, 1))));
        }

        foreach (var child in root.Children)
        {
            if (child.Name != "Burst")
            {
                child.Report($"<{child.Name}> is no Burst");
                continue;
            }

            bursts.Add(new ParticleBurst(child.Get("at", 0f), child.Get("count", new NumberRange(1, 1))));
            child.ReportUnread();
        }

        var data = new ParticleData
        {
            Name = asset.Name,
            Time = root.Get("time", 1f),
            Loops = root.Get("loop", false),
            Delay = root.Get("delay", 0f),
            Rate = root.Get("rate", 0f),
            Bursts = bursts,
            Shape = root.Get("shape", ParticleShape.Point),
            Size = root.Get("area", Vector2.Zero),
            Spread = root.Get("spread", 0f),
            Space = root.Get("space", ParticleSpace.Local),
            Life = root.Get("life", new NumberRange(1, 1)),
            Speed = root.Get("speed", default(NumberRange)),
            Scale = root.Get("size", new NumberRange(10, 10)),
            Angle = root.Get("angle", default(NumberRange)),
            Spin = root.Get("spin", default(NumberRange)),
            Stretch = root.Get("stretch", 0f),
            Follow = root.Get("follow", root.Has("stretch")),
            Gravity = root.Get("gravity", 0f),
            Drag = root.Get("drag", 0f),
            Limit = Math.Max(1, root.Get("limit", 500)),
            Adds = root.Get("add", false),
            Sheet = Vector2.Max(Vector2.One, root.Get("sheet", Vector2.One)),
            Sprite = root.Get("picture") is { } picture ? AssetSource.LoadNamed<Sprite>(picture, asset.Bundle, root.File, root.Line) : null,
            Tint = root.Get<Gradient?>("color", null),
            Growth = root.Get<Curve?>("grow", null),
        };
        root.ReportUnread();
        return data;
    }
}
