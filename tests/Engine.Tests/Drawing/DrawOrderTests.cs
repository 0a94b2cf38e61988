using System.Numerics;

namespace Veltrane.Engine.Tests;

public class DrawOrderTests
{
    static readonly List<string> Drawn = [];

    readonly Camera camera;

    public DrawOrderTests()
    {
        World.Reset();
        Drawn.Clear();
        camera = new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -1000) }.AddComponent<Camera>();
    }

    [Fact]
    public void Layer_then_order_then_depth_then_tree()
    {
        Add("front layer", layer: "GAME_UI_FRONT", order: -5, z: 100);
        Add("near", z: -10);
        Add("first sibling", z: 50);
        Add("last sibling", z: 50);
        Add("higher order", order: 1, z: 900);
        Add("hidden").Object.Hide();
        Add("switched off").Enabled = false;
        Add("other layer").Object.Layer = 31;

        camera.Render();

        Assert.Equal(["first sibling", "last sibling", "near", "higher order", "front layer"], Drawn);
    }

    [Fact]
    public void What_draws_its_subtree_is_one_block()
    {
        var canvas = Add("canvas", z: 10, block: true);
        Add("in canvas", parent: canvas.Object, order: 9);
        Add("sorts alone", parent: canvas.Object, order: 9, block: true).Alone = true;
        Add("before", z: 20);
        Add("after", order: 1);

        camera.Render();

        Assert.Equal(["before", "canvas", "after", "sorts alone"], Drawn);
    }

    [Fact]
    public void A_sorting_group_sorts_what_stands_below_it_once()
    {
        var canvas = Add("canvas", block: true);
        var battle = new SceneObject("battle", canvas.Object).AddComponent<SortingGroup>();
        Add("unit", parent: battle.Object, z: 10);
        Add("map", parent: battle.Object, z: 90);
        Add("gauge", parent: battle.Object, order: 3, block: true).Alone = true;

        // The canvas draws the group at its place in the tree.
        camera.Render();
        Assert.Equal(["canvas"], Drawn);

        Drawn.Clear();
        canvas.Enabled = false;
        camera.Render();
        Assert.Equal(["map", "unit", "gauge"], Drawn);
    }

    [Fact]
    public void Captures_find_their_layer_below_canvases()
    {
        var image = Add("canvas", block: true).Object;
        image.AddComponent<CaptureOnly>();
        Add("figure", parent: image).Object.Layer = Camera.CaptureLayer;

        camera.Render();
        Assert.Equal(["canvas"], Drawn);

        Drawn.Clear();
        camera.Mask = 1u << Camera.CaptureLayer;
        camera.Render();
        Assert.Equal(["figure"], Drawn);
    }

    [Fact]
    public void A_fault_in_one_leaves_the_others()
    {
        var broken = Add("broken");
        (broken.Fails, broken.Properties) = (true, new PropertyBlock());
        broken.Properties.Set("_Amount", 1f);
        Add("sound");

        camera.Render();

        Assert.Equal(["sound"], Drawn);
    }

    static Probe Add(
        string name,
        string layer = SortingLayers.Default,
        int order = 0,
        float z = 0,
        bool block = false,
        SceneObject? parent = null
    )
    {
        var probe = new Probe
        {
            SortingLayer = layer,
            SortingOrder = order,
            Block = block,
        };
        return new SceneObject(name, parent) { LocalPosition = new Vector3(0, 0, z) }.Attach(probe);
    }

    sealed class Probe : Drawable
    {
        public bool Block { get; init; }

        public bool Alone { get; set; }

        public bool Fails { get; set; }

        public override bool DrawsSubtree => Block;

        public override bool SortsAlone => Alone;

        public override void Draw(DrawList list, in Color tint)
        {
            if (Fails)
            {
                throw new InvalidOperationException("on purpose");
            }

            Drawn.Add(ReferenceEquals(list.Properties, Properties) ? Name : $"{Name} with values of another");
        }
    }
}
