using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Ui.Controls;

/// <summary>Tracks keyboard and gamepad focus and does directional navigation.</summary>
internal sealed class FocusTracker(UiSystem ui)
{
    private Control? _current;
    private Control? _pressed;
    private bool _isUsed;
    private bool _isIdle;
    private bool _wasReachable;

    public bool IsShown => _isUsed && !_isIdle;

    /// <summary>While keys don't reach the UI, the focus stays where it is but doesn't show.</summary>
    public bool IsIdle
    {
        set
        {
            if (_isIdle != value)
            {
                _isIdle = value;
                _current?.RefreshState();
            }
        }
    }

    public Control? Current
    {
        get => _current;
        set
        {
            if (_current == value)
            {
                return;
            }

            var before = _current;
            _current = value;
            _wasReachable = false;
            before?.RefreshState();
            value?.RefreshState();
        }
    }

    public void Hide()
    {
        if (_isUsed)
        {
            _isUsed = false;
            _current?.RefreshState();
            ShowPointed();
        }
    }

    public void RemoveControl(Control control)
    {
        _pressed = _pressed == control ? null : _pressed;
        _current = _current == control ? null : _current;
    }

    /// <summary>Call once a frame.</summary>
    public void Update() => _wasReachable = _wasReachable || CanTake(_current);

    public void Submit(bool isDown)
    {
        if (isDown)
        {
            // A window's first control may still be on its way in: the press must not fall to another.
            var isEarly = _current is not null && !_wasReachable && !CanTake(_current);
            if (!isEarly && Show() && _pressed is null)
            {
                _pressed = Current;
                _pressed!.Press(null);
            }
        }
        else if (_pressed is { } pressed)
        {
            _pressed = null;
            pressed.Release(null, isClick: true);
        }
    }

    /// <summary>Releases the control held by a key, without a click.</summary>
    public void CancelPress()
    {
        var pressed = _pressed;
        _pressed = null;
        pressed?.Release(null, isClick: false);
    }

    public void Move(Vector2 direction)
    {
        // The first press only shows where the focus is.
        var wasShown = IsShown && CanTake(_current);
        if (!Show() || !wasShown || _current!.OnDirection(direction))
        {
            return;
        }

        var neighbour = direction.Y > 0.5f ? _current.NeighbourAbove : direction.Y < -0.5f ? _current.NeighbourBelow : null;
        if ((NearestIn(neighbour, _current) ?? Next(_current, direction)) is { } next)
        {
            Take(next);
        }
    }

    /// <summary>Shows where the focus is, on the first control if it is nowhere; returns false without any control.</summary>
    public bool Show()
    {
        if (!_isUsed)
        {
            _isUsed = true;
            ShowPointed();
        }

        if (CanTake(_current))
        {
            _current!.RefreshState();
            return true;
        }

        if (First() is not { } first)
        {
            return false;
        }

        Take(first);
        return true;
    }

    /// <summary>An idle mouse stops highlighting controls while keys are used.</summary>
    private void ShowPointed()
    {
        foreach (var pointer in ui.Pointers)
        {
            pointer.Hovered?.RefreshState();
        }
    }

    private void Take(Control control)
    {
        Current = control;
        control.RefreshState();
        control.Object.Parent?.GetInParents<ScrollList>()?.ScrollIntoView(control.Element);
        ui.RaiseControlEvent(control, ControlEvent.Highlighted);
    }

    /// <summary>A control covered by another window is unreachable; one scrolled out of its own list is not.</summary>
    public bool IsReachable(Control? control)
    {
        if (control is not { CanBeUsed: true, Element: { Opacity: > 0f, Canvas: { IsInWorld: false } canvas } })
        {
            return false;
        }

        var center = CenterOf(control);
        if (control.Element.Clip is { } clip && !clip.Contains(canvas.ScreenToList(center)))
        {
            return control.Object.Parent?.GetInParents<ScrollList>() is { } list && IsTop(list, CenterOf(list));
        }

        return IsTop(control, center);
    }

    private bool CanTake(Control? control) => control is { IsFocusable: true } && IsReachable(control);

    private bool IsTop(Control control, Vector2 position) =>
        ui.ElementAt(position) is { } top && (top == control.Element || top.Object.IsDescendantOf(control.Object));

    private Control? First()
    {
        Control? best = null;
        var bestRank = float.MaxValue;
        foreach (var control in Reachable())
        {
            var center = CenterOf(control);
            // Reading order: rows from the top, each from the left.
            var rank = center.X - center.Y * 4f;
            if (rank < bestRank)
            {
                best = control;
                bestRank = rank;
            }
        }

        return best;
    }

    private Control? NearestIn(SceneObject? group, Control from) => group is null
        ? null
        : Reachable().Where(control => control.Object.IsDescendantOf(group))
            .MinBy(control => Vector2.DistanceSquared(CenterOf(control), CenterOf(from)));

    /// <summary>The nearest control within 45 degrees of the direction.</summary>
    private Control? Next(Control from, Vector2 direction)
    {
        direction = direction.Normalized();
        var across = new Vector2(MathF.Abs(direction.Y), MathF.Abs(direction.X));
        var start = AreaOf(from);
        Control? best = null;
        var bestRank = float.MaxValue;
        foreach (var control in Reachable())
        {
            var area = AreaOf(control);
            var offset = area.Center - start.Center;
            var ahead = Vector2.Dot(offset, direction);
            var aside = Vector2.Dot(Vector2.Abs(offset), across);
            var gap = MathF.Max(aside - Vector2.Dot(start.Size + area.Size, across) / 2f, 0f);
            var isAbove = control.IsHeader && gap > 0f && direction.Y == 0f;
            if (control == from || ahead <= 1f || gap > ahead || isAbove || IsScrolledAway(control, from))
            {
                continue;
            }

            var rank = ahead + gap * 2.5f + aside * 0.3f;
            if (rank < bestRank)
            {
                best = control;
                bestRank = rank;
            }
        }

        return best;
    }

    /// <summary>Controls scrolled out of view are only reachable from inside their list.</summary>
    private static bool IsScrolledAway(Control control, Control from) =>
        control.Element is { Clip: { } clip, Canvas: { } canvas } && !clip.Contains(canvas.ScreenToList(CenterOf(control)))
        && control.Object.Parent?.GetInParents<ScrollList>() is { } list && !from.Object.IsDescendantOf(list.Object);

    private IEnumerable<Control> Reachable() =>
        from canvas in ui.AllCanvases
        from element in canvas.Elements
        let control = element.Object.Get<Control>()
        where control is not null && CanTake(control)
        select control;

    private static Rect AreaOf(Control control) =>
        Rect.Between(control.Element.ToScreen(control.Element.Rect.Min), control.Element.ToScreen(control.Element.Rect.Max));

    private static Vector2 CenterOf(Control control) => control.Element.ToScreen(control.Element.Rect.Center);
}
