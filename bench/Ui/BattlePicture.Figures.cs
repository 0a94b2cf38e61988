/*
 * Builds one fighter out of flat sprites under a common parent, with a health gauge above it.
 * AddFigure places the parts relative to the feet, and Part draws each picture and hangs it under
 * the figure. Coat and Head also paint the portraits on the cards, so a change to them shows there
 * too. Breath turns the coat and the near arm each frame.
 */
using System.Numerics;

namespace Veltrane.Bench;

static partial class BattlePicture
{
    /// <summary>A paper doll of separate pictures, as skeletons draw them.</summary>
    static void AddFigure(Vector2 feet, string hair, string coat, int side)
    {
        // Who stands lower on the screen is nearer and has to cover those behind: feet at -160
        // give order 160, feet at -260 give 260.
        var order = (int)-feet.Y;
        // A side of -1 mirrors the whole doll along with the offsets of its parts, so these are
        // written once, for somebody who faces right.
        var figure = new SceneObject("Figure") { LocalPosition = new Vector3(feet, 0), LocalScale = new Vector3(side, 1, 1) };
        Part(figure, "shadow", 84, 18, new Vector2(0, 0), order, static canvas => canvas.Oval("#141A2B", 42, 9, 42, 9));
        Part(figure, "leg", 26, 78, new Vector2(-16, 40), order, static canvas => canvas.Poly("#1A2133", 2, 0, 26, 0, 22, 78, 2, 78));
        Part(figure, "leg", 26, 78, new Vector2(14, 40), order, static canvas => canvas.Poly("#20283C", 2, 0, 26, 0, 22, 78, 2, 78));
        Part(figure, "far arm", 26, 76, new Vector2(-36, 100), order, canvas => Arm(canvas, coat));
        Part(figure, "coat", 84, 104, new Vector2(0, 112), order, canvas => Coat(canvas, coat)).AddComponent<Breath>();
        Part(figure, "head", 44, 48, new Vector2(2, 184), order, static canvas => Head(canvas));
        Part(
            figure,
            "hair",
            52,
            40,
            new Vector2(-2, 200),
            order,
            canvas => canvas.Poly(hair, 4, 40, 0, 16, 14, 2, 38, 0, 52, 12, 50, 20, 16, 18, 12, 40)
        );
        Part(figure, "near arm", 26, 76, new Vector2(38, 100), order, canvas => Arm(canvas, coat)).AddComponent<Breath>();
        Part(
            figure,
            "gun",
            44,
            16,
            new Vector2(66, 66),
            order,
            static canvas => canvas.Poly("#222C42", 0, 4, 44, 0, 44, 6, 12, 9, 8, 16, 0, 16)
        );
        // The gauge is no child of the figure, so it is not mirrored and its fill stays at the
        // left.
        AddGauge(feet + new Vector2(0, 236), side > 0 ? "#59D499" : "#F0524F", order);
    }

    static SceneObject Part(
        SceneObject figure,
        string name,
        float width,
        float height,
        Vector2 at,
        int order,
        Action<SkiaSharp.SKCanvas> paint
    ) => Add(name, BattleArt.Draw(name, width, height, paint), at, order, figure).Object;

    static void AddGauge(Vector2 at, string color, int order)
    {
        Add("Gauge", BattleArt.Draw("gauge", 84, 8, static canvas => canvas.Box("#0E1420", 0, 0, 84, 8)), at, order);
        // Sprites are placed by their middle: (84 - 60) / 2 = 12 to the left brings both left
        // edges together.
        Add("Health", BattleArt.Draw("health", 60, 8, canvas => canvas.Box(color, 0, 0, 60, 8)), at - new Vector2(12, 0), order);
    }

    static void Arm(SkiaSharp.SKCanvas canvas, string coat)
    {
        canvas.Poly(coat, 4, 0, 22, 2, 24, 60, 4, 62);
        canvas.Disc("#F0CBA8", 14, 66, 8);
    }

    static void Coat(SkiaSharp.SKCanvas canvas, string coat)
    {
        canvas.Poly(coat, 20, 0, 64, 0, 78, 14, 84, 88, 60, 104, 46, 90, 28, 104, 0, 90, 6, 14);
        canvas.Poly("#EEF2F8", 34, 0, 52, 0, 48, 84, 38, 84);
        canvas.Poly("#FFB224", 40, 6, 46, 6, 49, 44, 43, 54, 38, 44);
        canvas.Poly("#30FFFFFF", 6, 14, 20, 0, 26, 70, 2, 80);
    }

    static void Head(SkiaSharp.SKCanvas canvas)
    {
        canvas.Disc("#F0CBA8", 22, 24, 21);
        canvas.Box("#22252E", 24, 20, 4, 8);
        canvas.Box("#22252E", 34, 20, 4, 8);
    }

    /// <summary>Something moves in every figure, as it does in a battle.</summary>
    sealed class Breath : Component
    {
        /// <summary>
        /// The angle swings between -3 and 3 about every 2.1 seconds; all figures read the same
        /// clock and so move in step.
        /// </summary>
        protected override void OnFrame() => Object.LocalAngles = new Vector3(0, 0, MathF.Sin((float)Time.Now * 3) * 3);
    }
}
