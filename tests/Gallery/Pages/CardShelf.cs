using System.Numerics;

namespace Veltrane.Gallery;

/// <summary>A page of widgets that are filled from the game's tables, laid out row by row.</summary>
abstract class CardShelf : GalleryPage
{
    const float Gap = 12;

    SceneObject stage = null!;
    Vector2 next;
    float rowHeight;

    public override void Show(SceneObject stage)
    {
        if (ZVMUnitTempletBase.Values.Count == 0)
        {
            Tests.OwnTables.Load(GalleryContent.Game.Root);
        }

        (this.stage, next, rowHeight) = (stage, new Vector2(Gap), 0);
        Fill();
    }

    protected static ZVMUnitData Unit(string name, int level = 52)
    {
        var unit = ZVCUtil.MakeDummyUnit(ZVMUnitManager.GetUnitID("ZVM_UNIT_" + name))!;
        unit.m_UnitLevel = level;
        return unit;
    }

    protected abstract void Fill();

    protected T Add<T>(string layout, string bundle = "kit")
        where T : Component
    {
        var made = AssetSource.Load<Layout>(bundle, layout)!.Create(stage);
        if (next.X + made.Size.X > 1920)
        {
            (next, rowHeight) = (new Vector2(Gap, next.Y + rowHeight + Gap), 0);
        }

        made.SetPivotAndAnchors(Vector2.UnitY);
        made.AnchoredPosition = next with { Y = -next.Y };
        (next.X, rowHeight) = (next.X + made.Size.X + Gap, Math.Max(rowHeight, made.Size.Y));
        return made.GetComponent<T>()!;
    }
}
