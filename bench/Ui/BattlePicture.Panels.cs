/*
 * Lays the panels of a battle screen over the scene: strips, bars, buttons, a hand of cards and
 * three skills. AddPanels places everything once, with fixed texts and numbers that follow no
 * battle. The helpers put their shapes at order Front and their texts one above. Positions count
 * from the middle of the screen with y upwards, while the painters count from the top left with y
 * downwards.
 */
using System.Numerics;

namespace Veltrane.Bench;

static partial class BattlePicture
{
    /// <summary>
    /// Has to stay above whatever the scene uses: the figures reach 260 and the shot 902.
    /// </summary>
    const int Front = 2000;

    static readonly (string Color, string Grade, string Cost)[] Cards =
    [
        ("#3B5487", "SSR", "4"),
        ("#2E7D67", "SR", "3"),
        ("#7E4BD0", "SSR", "5"),
        ("#8A6A2E", "R", "2"),
    ];

    static void AddPanels()
    {
        // Placed by its middle: 486 + 54 = 540 is the upper edge of a screen 1080 high, and the
        // lower strip ends at -435 - 105 = -540.
        Add("Top", BattleArt.Draw("top", 1920, 108, static canvas => canvas.Box("#B80E1420", 0, 0, 1920, 108)), new Vector2(0, 486), Front);
        Add(
            "Bottom",
            BattleArt.Draw("bottom", 1920, 210, static canvas => canvas.Box("#D80E1420", 0, 0, 1920, 210)),
            new Vector2(0, -435),
            Front
        );
        AddBar(new Vector2(-575, 473), 690, 566, "#59D499");
        AddBar(new Vector2(575, 473), 690, 318, "#F0524F");
        AddBar(new Vector2(-750, -451), 300, 190, "#FFB224");
        AddText("Captain Orrin", new Vector2(-838, 505), 25, "#EEF2F8", FontStyle.Bold, Front + 1);
        AddText("41,200 / 50,000", new Vector2(-852, 447), 19, "#93A1BC", FontStyle.Normal, Front + 1);
        AddText("Wave 2 / 3", new Vector2(860, 505), 25, "#EEF2F8", FontStyle.Bold, Front + 1);
        AddText("6.4", new Vector2(-858, -370), 58, "#FFB224", FontStyle.Bold, Front + 1);
        AddText("supply / 10", new Vector2(-850, -415), 19, "#93A1BC", FontStyle.Normal, Front + 1);
        AddButton(new Vector2(0, 488), new Vector2(182, 76), "2:14", 44, "#1C2639", "#EEF2F8");
        AddButton(new Vector2(625, 390), new Vector2(112, 54), "II", 25, "#1C2639", "#EEF2F8");
        AddButton(new Vector2(747, 390), new Vector2(112, 54), "x2", 25, "#1C2639", "#EEF2F8");
        AddButton(new Vector2(869, 390), new Vector2(112, 54), "AUTO", 25, "#FFB224", "#0E1420");
        for (var i = 0; i < Cards.Length; i++)
        {
            // Cards are 162 wide and 176 apart, which leaves 14 between them. There is room for a
            // fifth; a sixth, with its middle at 430, would run into the first skill, which starts
            // at 458.
            AddCard(new Vector2(-450 + (i * 176), -433), Cards[i].Color, Cards[i].Grade, Cards[i].Cost);
        }

        AddSkill(new Vector2(520, -424), "#4CC9F0", "Salvo");
        AddSkill(new Vector2(676, -424), "#59D499", "Shield");
        AddSkill(new Vector2(832, -424), "#FFB224", "Order");
    }

    /// <summary>
    /// The filled part is given as a length, not as a share, so it belongs between 0 and width.
    /// </summary>
    static void AddBar(Vector2 at, float width, float filled, string color)
    {
        Add("Bar", BattleArt.Draw("bar", width, 18, canvas => canvas.Box("#0A0E17", 0, 0, width, 18)), at, Front);
        Add(
            "Fill",
            BattleArt.Draw("fill", filled, 18, canvas => canvas.Box(color, 0, 0, filled, 18)),
            at - new Vector2((width - filled) / 2, 0),
            Front
        );
    }

    static void AddButton(Vector2 at, Vector2 size, string text, float textSize, string fill, string ink)
    {
        Add(
            "Button",
            BattleArt.Draw(
                "button",
                size.X,
                size.Y,
                canvas =>
                {
                    canvas.Poly("#3B4A69", 0, 0, size.X, 0, size.X, size.Y - 14, size.X - 14, size.Y, 0, size.Y);
                    // The same outline two units further in leaves the first colour as a rim, with
                    // the lower right corner cut in both.
                    canvas.Poly(fill, 2, 2, size.X - 2, 2, size.X - 2, size.Y - 15, size.X - 15, size.Y - 2, 2, size.Y - 2);
                }
            ),
            at,
            Front
        );
        AddText(text, at, textSize, ink, FontStyle.Bold, Front + 1);
    }

    static void AddCard(Vector2 at, string coat, string grade, string cost)
    {
        Add(
            "Card",
            BattleArt.Draw(
                "card",
                162,
                174,
                canvas =>
                {
                    canvas.Poly("#FFB224", 0, 0, 162, 0, 162, 160, 148, 174, 0, 174);
                    canvas.Poly("#1C2639", 2, 2, 160, 2, 160, 159, 147, 172, 2, 172);
                }
            ),
            at,
            Front
        );
        Add(
            "Portrait",
            BattleArt.Draw(
                "portrait",
                130,
                170,
                canvas =>
                {
                    // Coat and Head are painted for a figure, so they are moved and enlarged here.
                    // The coat becomes 84 x 1.5 = 126 wide in a picture of 130; its hem would
                    // reach 50 + 156 = 206 and is cut off at 170.
                    canvas.Translate(0, 50);
                    canvas.Scale(1.5f);
                    Coat(canvas, coat);
                    // Counted in enlarged units: 22 becomes 33 to the right, and 44 becomes 66
                    // upwards.
                    canvas.Translate(22, -44);
                    Head(canvas);
                }
            ),
            at,
            Front
        );
        Add(
            "Foot",
            BattleArt.Draw("foot", 158, 38, static canvas => canvas.Box("#C00E1420", 0, 0, 158, 38)),
            at - new Vector2(0, 66),
            Front
        );
        AddText(grade, at + new Vector2(44, -68), 22, "#FFB224", FontStyle.Bold, Front + 1);
        Add(
            "Cost",
            BattleArt.Draw("cost", 42, 40, static canvas => canvas.Poly("#FFB224", 0, 0, 42, 0, 42, 30, 32, 40, 0, 40)),
            at + new Vector2(-59, 66),
            Front
        );
        AddText(cost, at + new Vector2(-59, 66), 25, "#0E1420", FontStyle.Bold, Front + 1);
    }

    static void AddSkill(Vector2 at, string color, string name)
    {
        Add(
            "Skill",
            BattleArt.Draw(
                "skill",
                124,
                124,
                canvas =>
                {
                    canvas.Disc(color, 62, 62, 62);
                    // The smaller disc leaves a ring of 62 - 58 = 4 in the skill's colour.
                    canvas.Disc("#26324A", 62, 62, 58);
                    canvas.Poly(color, 66, 32, 46, 66, 60, 66, 56, 92, 80, 56, 64, 56);
                }
            ),
            at,
            Front
        );
        AddText(name, at - new Vector2(0, 80), 19, "#EEF2F8", FontStyle.Bold, Front + 1);
    }
}
