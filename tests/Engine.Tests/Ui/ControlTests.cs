using System.Numerics;
using Skyline.Engine.Input;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Engine.Tests.Ui;

public class ControlTests
{
    private static Button Counting(List<string> clicks, string name)
    {
        var button = new Button();
        button.Clicked += () => clicks.Add(name);
        return button;
    }

    [Fact]
    public void A_click_reaches_the_topmost_control_that_may_be_used()
    {
        using var stage = new UiFixture();
        var clicks = new List<string>();
        var below = stage.Put("Below", 0f, 0f, 200f, 200f, null, Counting(clicks, "below"));
        var group = new ElementGroup();
        var above = stage.Put("Above", 0f, 0f, 100f, 100f, null, Counting(clicks, "above"), group);
        stage.Put("Icon", 10f, 10f, 50f, 50f, above);
        stage.Frame();
        stage.Click(20f, 20f);
        stage.Click(150f, 150f);
        Assert.Equal(["above", "below"], clicks);

        clicks.Clear();
        group.IsInteractable = false;
        stage.Frame();
        Assert.Equal(ControlState.Disabled, above.Object.Require<Button>().State);
        stage.Click(20f, 20f);
        Assert.Empty(clicks);
        group.BlocksInput = false;
        stage.Frame();
        stage.Click(20f, 20f);
        below.Object.IsActive = false;
        stage.Frame();
        stage.Click(20f, 20f);
        Assert.Equal(["below"], clicks);
    }

    [Fact]
    public void A_press_belongs_to_its_control_until_the_release()
    {
        using var stage = new UiFixture();
        var clicks = new List<string>();
        var first = Counting(clicks, "first");
        stage.Put("First", 0f, 0f, 100f, 100f, null, first);
        var second = Counting(clicks, "second");
        stage.Put("Second", 200f, 0f, 100f, 100f, null, second);
        stage.Frame();
        stage.Point(50f, 50f, isDown: true);
        stage.Point(250f, 50f, isDown: true, pointer: 1);
        Assert.True(first.IsHeld && second.IsHeld);
        stage.Point(250f, 50f, isDown: true);
        Assert.Equal(ControlState.Pressed, first.State);
        stage.Point(250f, 50f, isDown: false);
        stage.Point(250f, 50f, isDown: false, pointer: 1);
        Assert.Equal(["second"], clicks);

        // Pressed and released between two frames.
        stage.Runtime.Input.MovePointer(new Vector2(50f, 50f), default);
        stage.Runtime.Input.Set(MouseButton.Left, isDown: true);
        stage.Point(50f, 50f, isDown: false);
        Assert.Equal(["second", "first"], clicks);
    }

    [Fact]
    public void A_pointer_on_the_very_edge_of_a_button_that_grows_under_it_stays_on_it()
    {
        using var stage = new UiFixture();
        var button = new Button();
        var look = new ControlAppearance();
        look[ControlState.Normal] = new ControlStyle(default);
        look[ControlState.Hovered] = new ControlStyle(default) { Scale = 1.04f };
        stage.Put("Button", 250f, 140f, 230f, 60f, null, button, look).Pivot = new Vector2(0.5f);
        stage.Frame();
        var changes = 0;
        button.StateChanged += _ => changes++;
        for (var frame = 0; frame < 60; frame++)
        {
            stage.Point(365f, 140f, isDown: false);
        }

        Assert.Equal((1, ControlState.Hovered), (changes, button.State));
    }

    /// <summary>One point on each edge of the button, and one beyond it, where another button touches its upper edge.</summary>
    [Theory]
    [InlineData(250f, 179f, 250f, 183f)]
    [InlineData(250f, 101f, 250f, 97f)]
    [InlineData(101f, 140f, 97f, 140f)]
    [InlineData(399f, 140f, 403f, 140f)]
    public void A_button_that_sinks_and_shrinks_when_pressed_is_clicked_at_its_edges_but_not_beyond(float x, float y, float outX, float outY)
    {
        using var stage = new UiFixture();
        var clicks = new List<string>();
        var look = new ControlAppearance();
        look[ControlState.Normal] = look[ControlState.Hovered] = new ControlStyle(default);
        look[ControlState.Pressed] = new ControlStyle(default) { Scale = 0.9f, Shift = new Vector2(0f, -7f) };
        stage.Put("Upper", 100f, 180f, 300f, 80f, null, Counting(clicks, "upper"));
        var button = Counting(clicks, "button");
        stage.Put("Button", 250f, 140f, 300f, 80f, null, button, look).Pivot = new Vector2(0.5f);
        stage.Frame();
        Hold(x, y);
        stage.Point(x, y, isDown: false);
        Assert.Equal(["button"], clicks);

        Hold(x, y);
        stage.Point(outX, outY, isDown: true);
        stage.Point(outX, outY, isDown: false);
        Assert.Equal(["button"], clicks);

        void Hold(float x, float y)
        {
            for (var frame = 0; frame < 12; frame++)
            {
                stage.Point(x, y, isDown: true);
                Assert.Equal(ControlState.Pressed, button.State);
            }
        }
    }

    [Fact]
    public void An_error_in_a_click_ends_that_click_only()
    {
        using var stage = new UiFixture();
        var clicks = new List<string>();
        var broken = new Button();
        broken.Clicked += () => throw new InvalidOperationException("Broken");
        stage.Put("Broken", 0f, 0f, 100f, 100f, null, broken);
        stage.Put("Fine", 200f, 0f, 100f, 100f, null, Counting(clicks, "fine"));
        stage.Frame();
        stage.Click(50f, 50f);
        stage.Click(250f, 50f);
        Assert.Contains("Button of 'Broken'", Assert.Single(stage.Errors));
        Assert.Equal(["fine"], clicks);
    }

    [Fact]
    public void A_list_takes_a_drag_over_from_the_button_that_was_pressed()
    {
        using var stage = new UiFixture();
        var clicks = new List<string>();
        var list = new ScrollList();
        var view = stage.Put("View", 0f, 0f, 200f, 200f, null, list, new ClipMask());
        list.Content = stage.Put("Content", 0f, 0f, 200f, 600f, view);
        list.Content.AnchorMin = Vector2.UnitY;
        list.Content.AnchorMax = Vector2.UnitY;
        list.Content.Pivot = Vector2.UnitY;
        stage.Put("Button", 0f, 400f, 200f, 200f, list.Content, Counting(clicks, "button"));
        var middle = stage.Put("Middle", 0f, 200f, 200f, 50f, list.Content);
        var last = stage.Put("Last", 0f, 0f, 200f, 50f, list.Content, Counting(clicks, "last"));
        stage.Frame();
        stage.Point(100f, 20f, isDown: true);
        stage.Point(100f, 60f, isDown: true);
        stage.Point(100f, 120f, isDown: true);
        Assert.InRange(list.NormalizedPosition.Y, 0.2f, 0.3f);
        stage.Point(100f, 120f, isDown: false);
        Assert.Empty(clicks);

        list.NormalizedPosition = Vector2.Zero;
        stage.Runtime.Input.ScrollWheel(new Vector2(0f, -20f));
        for (var i = 0; i < 120; i++)
        {
            stage.Frame();
        }

        Assert.Equal(1f, list.NormalizedPosition.Y, 0.01f);
        stage.Click(100f, 20f);
        Assert.Equal(["last"], clicks);
        list.NormalizedPosition = Vector2.Zero;
        stage.Frame();
        list.ScrollIntoView(last, isAtOnce: true);
        Assert.Equal(1f, list.NormalizedPosition.Y, 0.01f);
        stage.Frame();
        list.ScrollIntoView(middle, isAtOnce: true);
        Assert.Equal((350f - 20f) / 400f, list.NormalizedPosition.Y, 0.01f);
    }

    [Fact]
    public void Keys_move_the_focus_to_the_nearest_control_that_is_not_covered()
    {
        using var stage = new UiFixture();
        var clicks = new List<string>();
        var left = Counting(clicks, "left");
        stage.Put("Left", 0f, 500f, 100f, 100f, null, left);
        stage.Put("Right", 300f, 500f, 100f, 100f, null, Counting(clicks, "right"));
        var slider = new Slider();
        stage.Put("Bottom", 0f, 0f, 100f, 100f, null, slider);
        stage.Frame();
        var windows = stage.Runtime.Ui;
        windows.MoveFocus(Vector2.UnitX);
        Assert.Same(left, windows.Focus);
        Assert.Equal(ControlState.Focused, left.State);
        windows.MoveFocus(Vector2.UnitX);
        Press();
        windows.MoveFocus(-Vector2.UnitX);
        windows.MoveFocus(-Vector2.UnitY);
        windows.MoveFocus(Vector2.UnitX);
        Assert.Equal(0.05f, slider.Value, 0.001f);
        Assert.Same(slider, windows.Focus);

        // While the mouse is captured, keys don't reach the UI either, and it shows no focus.
        stage.Runtime.Input.Set(Key.Up, isDown: true);
        stage.Frame();
        Assert.Same(left, windows.Focus);
        stage.Runtime.Input.Set(Key.Up, isDown: false);
        stage.Runtime.Input.CapturesPointer = true;
        stage.Runtime.Input.Set(Key.Down, isDown: true);
        stage.Frame();
        Assert.Same(left, windows.Focus);
        Assert.Equal(ControlState.Normal, left.State);
        stage.Runtime.Input.Set(Key.Down, isDown: false);
        stage.Frame();
        stage.Runtime.Input.LeftStick = -Vector2.UnitY;
        stage.Frame();
        stage.Runtime.Input.CapturesPointer = false;
        stage.Frame();
        Assert.Same(left, windows.Focus);
        stage.Runtime.Input.LeftStick = Vector2.Zero;

        var popup = stage.Put("Popup", 0f, 0f, 1920f, 1080f);
        stage.Put("Close", 900f, 500f, 100f, 100f, popup, Counting(clicks, "close"));
        stage.Frame();
        Press();
        Assert.Equal(["right", "close"], clicks);
        stage.Point(940f, 550f, isDown: false);

        // A bumped desk leaves the focus where it is, a slow move doesn't.
        for (var pixels = 1; pixels <= 6; pixels++)
        {
            stage.Point(940f + pixels, 550f, isDown: false);
            Assert.Equal(pixels < 6 ? ControlState.Focused : ControlState.Hovered, windows.Focus!.State);
        }

        void Press()
        {
            windows.Submit(isDown: true);
            windows.Submit(isDown: false);
        }
    }

    [Fact]
    public void A_press_that_comes_before_the_focused_control_can_be_reached_falls_to_no_other()
    {
        using var stage = new UiFixture();
        var clicks = new List<string>();
        stage.Put("Tempting", 0f, 500f, 100f, 100f, null, Counting(clicks, "tempting"));
        var first = Counting(clicks, "first");
        stage.Put("First", 300f, 500f, 100f, 100f, null, first);
        var cover = stage.Put("Cover", 300f, 500f, 100f, 100f);
        first.Focus();
        stage.Frame();
        Press();
        cover.Object.Destroy();
        stage.Frame();
        Press();
        Assert.Equal(["first"], clicks);

        // Later, whatever lies over it is a window that wants an answer.
        stage.Put("Cover", 300f, 500f, 100f, 100f);
        stage.Frame();
        Press();
        Assert.Equal(["first", "tempting"], clicks);

        void Press()
        {
            stage.Runtime.Ui.Submit(isDown: true);
            stage.Runtime.Ui.Submit(isDown: false);
        }
    }

    [Fact]
    public void A_shortcuts_label_can_be_pressed_but_never_gets_the_focus()
    {
        using var stage = new UiFixture();
        var (label, button) = (new Button { IsFocusable = false }, new Button());
        stage.Put("Label", 0f, 500f, 100f, 100f, null, label);
        stage.Put("Button", 300f, 500f, 100f, 100f, null, button);
        stage.Frame();
        stage.Runtime.Ui.ShowFocus();
        stage.Runtime.Ui.MoveFocus(-Vector2.UnitX);
        Assert.Equal(ControlState.Focused, button.State);
        Assert.True(stage.Runtime.Ui.IsReachable(label));
    }

    [Fact]
    public void Keys_take_the_highlight_from_an_idle_mouse_and_skip_what_another_list_scrolled_away()
    {
        using var stage = new UiFixture();
        var (pointed, below) = (new Button(), new Button());
        stage.Put("Pointed", 0f, 500f, 100f, 100f, null, pointed);
        var list = new ScrollList { IsFocusable = false };
        var view = stage.Put("View", 0f, 200f, 100f, 100f, null, list, new ClipMask());
        list.Content = stage.Put("Content", 0f, -100f, 100f, 200f, view);
        stage.Put("Hidden", 0f, 0f, 100f, 50f, list.Content, new Button());
        stage.Put("Below", 0f, 0f, 100f, 50f, null, below);
        stage.Frame();
        stage.Point(50f, 550f, isDown: false);
        Assert.Equal(ControlState.Hovered, pointed.State);

        below.Focus();
        stage.Runtime.Ui.MoveFocus(Vector2.UnitY);
        Assert.Equal(ControlState.Normal, pointed.State);
        stage.Runtime.Ui.MoveFocus(Vector2.UnitY);
        Assert.Same(pointed, stage.Runtime.Ui.Focus);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_key_held_while_the_UI_stopped_taking_input_clicks_nothing_later(bool isLocked)
    {
        using var stage = new UiFixture();
        var clicks = new List<string>();
        var (first, second) = (Counting(clicks, "first"), Counting(clicks, "second"));
        stage.Put("First", 0f, 0f, 100f, 100f, null, first);
        stage.Put("Second", 300f, 0f, 100f, 100f, null, second);
        stage.Frame();
        first.Focus();
        Set(Key.Enter, isDown: true);
        Stop(true);
        Set(Key.Enter, isDown: false);
        Stop(false);
        Assert.False(first.IsHeld);

        second.Focus();
        Set(Key.Enter, isDown: true);
        Set(Key.Enter, isDown: false);
        Assert.Equal(["second"], clicks);

        void Set(Key key, bool isDown)
        {
            stage.Runtime.Input.Set(key, isDown);
            stage.Frame();
        }

        void Stop(bool stops)
        {
            if (!isLocked)
            {
                stage.Runtime.Input.CapturesPointer = stops;
            }
            else if (stops)
            {
                stage.Runtime.Ui.Lock(this);
            }
            else
            {
                stage.Runtime.Ui.Unlock(this);
            }
        }
    }
}
