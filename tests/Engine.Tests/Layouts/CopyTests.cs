using System.Numerics;

namespace Veltrane.Engine.Tests;

public sealed class CopyTests : LayoutFixture
{
    [Fact]
    public void References_inside_the_tree_lead_to_the_copy_and_others_stay()
    {
        var root = Made(
            """
            <Object>
              <Object name="Row" pos="5 6" size="70 80" anchor="top" layer="3">
                <LayoutProbe m_Object="#Inside" m_Probe="#Row" m_Objects="#Inside; #Outside" m_Words="a; b" limited="4" limit="9">
                  <m_Record Target="#Inside"/>
                  <m_OnClick call="Hear"/>
                </LayoutProbe>
                <Object name="Inside" active="false"/>
              </Object>
              <Object name="Outside"/>
            </Object>
            """
        );
        var source = root.Find("Row")!.GetComponent<LayoutProbe>()!;
        source.m_Text = "changed later";
        source.m_OnClick!.Add(() => source.Heard.Add("code"));

        var copy = source.Copy(root);
        copy.m_OnClick!.Invoke();

        var inside = copy.Object.Find("Inside")!;
        Assert.Same(inside, copy.m_Object);
        Assert.False(inside.ActiveSelf);
        Assert.Same(copy, copy.m_Probe);
        Assert.Equal([inside, root.Find("Outside")!], copy.m_Objects);
        Assert.NotSame(source.m_Words, copy.m_Words);
        Assert.Same(inside, copy.m_Record!.Target);
        Assert.Equal(4, copy.Limited);
        Assert.Equal(["created with changed later", "called"], copy.Heard);
        Assert.Equal(["created with default"], source.Heard);
        Assert.Equal(
            (source.Object.LocalPosition, new Vector2(70, 80), 3),
            (copy.Object.LocalPosition, copy.Object.Size, copy.Object.Layer)
        );
        Assert.Same(copy.Object, root.Children[^1]);
    }
}
