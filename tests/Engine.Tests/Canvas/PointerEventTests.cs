using System.Numerics;

namespace Veltrane.Engine.Tests;

public class PointerEventTests
{
    static readonly List<string> Said = [];

    readonly Stage stage = new();

    public PointerEventTests() => Said.Clear();

    class Button : Component, IPointerDown, IPointerUp, IPointerClick, IPointerEnter, IPointerExit
    {
        public void OnPointerDown(PointerEventData eventData) => Say("down");

        public void OnPointerUp(PointerEventData eventData) => Say("up");

        public void OnPointerClick(PointerEventData eventData) => Say("click");

        public void OnPointerEnter(PointerEventData eventData) => Say("enter");

        public void OnPointerExit(PointerEventData eventData) => Say("exit");

        protected void Say(string what) => Said.Add($"{Name} {what}");
    }

    sealed class Dragged : Component, IPotentialDrag, IBeginDrag, IDrag, IEndDrag, IScroll
    {
        public bool WithoutThreshold;

        public void OnInitializePotentialDrag(PointerEventData eventData) => eventData.UseDragThreshold = !WithoutThreshold;

        public void OnBeginDrag(PointerEventData eventData) => Said.Add($"{Name} begin");

        public void OnDrag(PointerEventData eventData) => Said.Add($"{Name} drag");

        public void OnEndDrag(PointerEventData eventData) => Said.Add($"{Name} end");

        public void OnScroll(PointerEventData eventData) => Said.Add($"{Name} wheel");
    }

    static string Told()
    {
        var told = string.Join(", ", Said);
        Said.Clear();
        return told;
    }

    [Fact]
    public void The_topmost_graphic_that_catches_hits_is_hit()
    {
        stage.Box("low", new Rect(0, 0, 100, 100));
        var high = stage.Box("high", new Rect(0, 0, 100, 100));
        var child = stage.Box("child", new Rect(50, 0, 100, 100), high);
        var clear = stage.Box("clear", new Rect(0, 0, 200, 100));
        clear.GetComponent<Image>()!.Color = Color.Clear;
        Assert.Equal("clear", PointerEvents.HitAt(new Vector2(75, 50))?.Name);

        clear.GetComponent<Image>()!.CatchesHits = false;
        var all = new List<SceneObject>();
        PointerEvents.HitAll(new Vector2(75, 50), all);
        Assert.Equal(["child", "high", "low"], all.Select(static hit => hit.Name));

        child.AddComponent<OpacityGroup>().CatchesHits = false;
        Assert.Equal("high", PointerEvents.HitAt(new Vector2(75, 50))?.Name);
        high.AddComponent<Mask>();
        child.GetComponent<OpacityGroup>()!.CatchesHits = true;
        Assert.Null(PointerEvents.HitAt(new Vector2(125, 50)));
    }

    [Fact]
    public void Canvases_are_hit_by_their_order_and_inner_ones_only_with_a_receiver()
    {
        stage.Box("picture", new Rect(0, 0, 100, 100));
        var inner = stage.Area("inner", new Rect(0, 0, 100, 100));
        inner.MakeFirst();
        var canvas = inner.AddComponent<Canvas>();
        stage.Box("above", new Rect(0, 0, 100, 100), inner);
        canvas.OverrideSorting = true;
        canvas.SortingOrder = 1;
        Assert.Equal("picture", PointerEvents.HitAt(new Vector2(50, 50))?.Name);

        inner.AddComponent<PointerReceiver>();
        Assert.Equal("above", PointerEvents.HitAt(new Vector2(50, 50))?.Name);
        canvas.SortingOrder = -1;
        Assert.Equal("picture", PointerEvents.HitAt(new Vector2(50, 50))?.Name);
    }

    [Fact]
    public void Up_comes_before_the_click_and_the_click_needs_both_ends_on_the_button()
    {
        stage.Box("a", new Rect(0, 0, 100, 100)).AddComponent<Button>();
        stage.Box("b", new Rect(100, 0, 100, 100)).AddComponent<Button>();
        Stage.Click(50, 50);
        Assert.Equal("a enter, a down, a up, a click", Told());

        Stage.Mouse(50, 50, down: true);
        Stage.Mouse(150, 50, down: true);
        Stage.Mouse(150, 50, down: false);
        Assert.Equal("a down, a exit, b enter, a up", Told());
    }

    [Fact]
    public void The_second_half_of_a_double_click_does_not_fall_through_to_what_lies_below()
    {
        stage.Box("below", new Rect(0, 0, 100, 100)).AddComponent<Button>();
        var above = stage.Box("above", new Rect(0, 0, 100, 100));
        above.AddComponent<Button>();
        Stage.Click(50, 50);
        Stage.Click(50, 50);
        Assert.Equal("above enter, above down, above up, above click, above down, above up, above click", Told());

        above.Hide();
        Stage.Click(50, 50);
        Assert.Equal("below enter", Told());
        Stage.Frame(seconds: 1);
        Stage.Click(50, 50);
        Assert.Equal("below down, below up, below click", Told());
    }

    [Fact]
    public void A_part_added_to_a_pressed_button_keeps_the_pointer_inside_it()
    {
        var button = stage.Box("button", new Rect(0, 0, 100, 100));
        button.AddComponent<Button>();
        Stage.Mouse(95, 50, down: true);
        button.LocalScale = new Vector3(0.9f);
        var around = stage.Area("around", new Rect(-20, -20, 140, 140), button);
        around.AddComponent<HitArea>();
        button.AddComponent<PointerTriggers>().Add(PointerEventKind.PointerUp, _ => around.DestroyNow());
        Assert.Same(around, PointerEvents.HitAt(new Vector2(95, 50)));
        Stage.Mouse(95, 50, down: false);
        Assert.Equal("button enter, button down, button up, button click", Told());
    }

    [Fact]
    public void A_list_takes_drag_and_wheel_from_the_button_on_it_which_gets_up_but_no_click()
    {
        var list = stage.Box("list", new Rect(0, 0, 500, 500));
        list.AddComponent<Dragged>();
        stage.Box("button", new Rect(0, 0, 100, 100), list).AddComponent<Button>();
        Stage.Mouse(50, 50, down: true);
        Stage.Wheel(1);
        Stage.Mouse(55, 50, down: true);
        Assert.Equal("button enter, button down, list wheel", Told());

        Stage.Mouse(70, 50, down: true);
        Stage.Mouse(70, 50, down: false);
        Assert.Equal("button up, list begin, list drag, list end", Told());
    }

    [Fact]
    public void An_object_that_is_dragged_itself_gets_its_click_before_the_end_of_the_drag()
    {
        var piece = stage.Box("piece", new Rect(0, 0, 500, 500));
        piece.AddComponent<Button>();
        piece.AddComponent<Dragged>().WithoutThreshold = true;
        Stage.Mouse(50, 50, down: true);
        Stage.Mouse(52, 50, down: true);
        Stage.Mouse(52, 50, down: false);
        Assert.Equal("piece enter, piece down, piece begin, piece drag, piece up, piece click, piece end", Told());
    }

    [Fact]
    public void Who_drags_a_map_has_not_clicked_it()
    {
        var map = stage.Box("map", new Rect(0, 0, 500, 500));
        map.AddComponent<Button>();
        map.AddComponent<Dragged>();
        Stage.Mouse(50, 50, down: true);
        Stage.Mouse(200, 50, down: true);
        Stage.Mouse(52, 50, down: true);
        Stage.Mouse(52, 50, down: false);
        Assert.Equal("map enter, map down, map begin, map drag, map drag, map up, map end", Told());
    }

    [Fact]
    public void A_drag_stays_with_its_handler_wherever_the_picture_goes()
    {
        var card = stage.Box("card", new Rect(0, 0, 100, 100));
        card.AddComponent<Dragged>();
        var picture = stage.Box("picture", new Rect(0, 0, 100, 100), card);
        var elsewhere = stage.Area("elsewhere", new Rect(0, 0, 1000, 1000));
        Stage.Mouse(50, 50, down: true);
        Stage.Mouse(90, 50, down: true);
        picture.SetParent(elsewhere);
        Stage.Mouse(700, 700, down: true);
        Stage.Mouse(700, 700, down: false);
        Assert.Equal("card begin, card drag, card drag, card end", Told());
    }

    [Fact]
    public void Each_finger_has_its_own_press()
    {
        stage.Box("a", new Rect(0, 0, 100, 100)).AddComponent<Button>();
        stage.Box("b", new Rect(100, 0, 100, 100)).AddComponent<Button>();
        Input.SetPointer(new Vector2(50, 50), true);
        Input.Pointers.Add(
            new Pointer
            {
                Id = 1,
                Position = new Vector2(150, 50),
                IsDown = true,
            }
        );
        Stage.Frame();
        Assert.Equal("a enter, a down, b enter, b down", Told());

        // Some platforms report a lifted finger no more.
        Input.Pointers.RemoveAt(1);
        Stage.Frame();
        Assert.Equal("b up, b click, b exit", Told());
        Stage.Mouse(50, 50, down: false);
        Assert.Equal("a up, a click", Told());
    }

    [Fact]
    public void A_trigger_list_takes_only_the_kinds_that_it_has_entries_for()
    {
        var list = stage.Box("list", new Rect(0, 0, 500, 500));
        list.AddComponent<Dragged>();
        list.AddComponent<Button>();
        var triggers = stage.Box("cell", new Rect(0, 0, 100, 100), list).AddComponent<PointerTriggers>();
        triggers.Add(PointerEventKind.PointerClick, static _ => Said.Add("cell click"));
        Stage.Click(50, 50);
        Stage.Wheel(1);
        Assert.Equal("list enter, list down, list up, cell click, list wheel", Told());

        triggers.Clear();
        Stage.Frame(seconds: 1);
        Stage.Click(50, 50);
        Assert.Equal("list down, list up, list click", Told());
    }

    [Fact]
    public void A_press_changes_the_selection_before_its_handlers_run()
    {
        stage.Box("field", new Rect(0, 0, 100, 100)).AddComponent<Field>();
        stage.Box("button", new Rect(100, 0, 100, 100)).AddComponent<Button>();
        Stage.Click(50, 50);
        Assert.Equal("field", Selection.Current?.Name);
        Stage.Click(150, 50);
        Assert.Null(Selection.Current);
        Assert.Equal("selected, button enter, deselected while changing, button down, button up, button click", Told());
    }

    [Fact]
    public void A_click_that_ended_an_edit_counts_once_when_what_was_typed_is_answered()
    {
        var cover = EndEditOnButton();
        Stage.Mouse(150, 50, down: false);
        Stage.Click(150, 50);
        Stage.Mouse(150, 50, down: true);
        Assert.Equal("", Told());

        cover.Hide();
        Stage.Frame();
        Stage.Mouse(150, 50, down: false);
        Assert.Equal("button down, button up, button click", Told());
    }

    [Fact]
    public void Held_until_the_answer_a_press_goes_on_from_there()
    {
        var cover = EndEditOnButton();
        Stage.Frame();
        cover.Hide();
        Stage.Frame();
        Assert.Equal("button down", Told());
        Stage.Mouse(300, 50, down: true);
        Stage.Mouse(300, 50, down: false);
        Assert.Equal("button exit, button up", Told());
    }

    [Fact]
    public void What_the_answer_has_brought_in_the_buttons_place_gets_no_click()
    {
        var cover = EndEditOnButton();
        Stage.Mouse(150, 50, down: false);
        stage.Box("question", new Rect(100, 0, 100, 100)).AddComponent<Button>();
        cover.Hide();
        Stage.Frame();
        Assert.Equal("button exit, question enter", Told());
    }

    SceneObject EndEditOnButton()
    {
        stage.Box("button", new Rect(100, 0, 100, 100)).AddComponent<Button>();
        var field = stage.Box("field", new Rect(0, 0, 100, 100)).AddComponent<Field>();
        var cover = PointerEvents.WaitCover = stage.Box("cover", new Rect(0, 0, 1000, 1000));
        cover.Hide();
        Stage.Click(50, 50);
        field.Left = cover.Show;
        Stage.Mouse(150, 50, down: true);
        Assert.Equal("selected, button enter, deselected while changing", Told());
        return cover;
    }

    sealed class Field : Component, ISelectable
    {
        public Action Left = static () => { };

        public bool CanSelect => true;

        public void OnSelected() => Said.Add("selected");

        public void OnDeselected()
        {
            Said.Add(Selection.IsChanging ? "deselected while changing" : "deselected");
            Left();
            Selection.Clear();
        }
    }
}
