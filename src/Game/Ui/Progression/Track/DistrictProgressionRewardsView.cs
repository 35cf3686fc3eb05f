/*
 * Keeps one scene cell per reward view model in a scrolled row, and works out on each frame how
 * dark the edge shadows are and which great reward is pinned. AddItem and RemoveItem maintain
 * _cells, where Pin finds the object for an index of ViewModel.Items. SnapToCenter and FirstStart
 * start coroutines that wait for the layout and then move the row through Offset. OnFrame only
 * reads Offset, so shadows and pin follow whatever moves the row. The pinned index lives in the
 * view model and has to be cleared when the items are replaced.
 */
using System.Collections;
using System.Numerics;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Progression.Track;

/// <summary>Scrolls the reward cells, shades the row's edges and keeps a great reward pinned beside it.</summary>
public sealed class DistrictProgressionRewardsView : ComponentViewBase<DistrictProgressionRewardsViewModel>
{
    /// <summary>The scale of a cell in the row. The pinned one is larger.</summary>
    public const float CellScale = 0.94f;

    /// <summary>
    /// Offset is 0 at the row's start and falls as the row scrolls on. From this value down, the
    /// last great reward is pinned instead of the first.
    /// </summary>
    private const float DeadXChangePos = -480f;
    private const float ShadowReach = 75f;
    /// <summary>
    /// With ShadowReach this caps the opacity at 75 / 200 = 0.375; an Offset of -30 gives the left
    /// shadow 0.15.
    /// </summary>
    private const float ShadowDivisor = 200f;

    /// <summary>The first row position that is out of sight at the row's start.</summary>
    private const int DeadXElementIndex = 6;

    private static readonly Vector3 DefaultRewardScale = new(CellScale);
    private static readonly Vector3 HighlightRewardScale = Vector3.One;

    private readonly Dictionary<DistrictProgressionBaseRewardViewModel, SceneObject> _cells = [];
    private TweenSequence? _sequence;

    public required ScrollList Scroll { get; init; }

    public required SceneObject PinnedSlot { get; init; }

    /// <summary>A cell's width plus the row's spacing.</summary>
    public required float CellSize { get; init; }

    public required MoveScrollConfig ScrollConfig { get; init; }

    public required Graphic LeftShadow { get; init; }

    public required Graphic RightShadow { get; init; }

    private Element Row => Scroll.Content!;

    private float Offset
    {
        get => Row.AnchoredPosition.X;

        // By way of the list, which may still be following the focus.
        set => Scroll.NormalizedPosition = new Vector2(Scroll.Range.X > 0f ? -value / Scroll.Range.X : 0f, 0f);
    }

    public void AddItem(DistrictProgressionBaseRewardViewModel item)
    {
        var view = item switch
        {
            DistrictProgressionHighlightRewardViewModel highlight => (Component)ComponentFactory.Build(highlight, Row.Object, useDi: true),
            DistrictProgressionRewardViewModel regular => (Component)ComponentFactory.Build(regular, Row.Object, useDi: true),
            _ => throw new NotImplementedException($"DistrictRewardViewModel of type {item.GetType().Name} is not supported yet"),
        };
        view.Object.LocalScale = DefaultRewardScale;
        _cells[item] = view.Object;
    }

    public void RemoveItem(DistrictProgressionBaseRewardViewModel item)
    {
        if (_cells.Remove(item, out var cell))
        {
            cell.Destroy();
        }
    }

    public void SnapToCenter(int level) => StartCoroutine(Snap(level));

    public void FirstStart(int count, Action? completion)
    {
        _sequence?.Kill();
        StartCoroutine(Glide(count, completion));
    }

    /// <summary>
    /// Has to run when the items are replaced, or the next Pin would look up a cell by an index of
    /// the old row.
    /// </summary>
    public void ResetSettings() => ViewModel.CurrentHighlightIndex = -1;

    protected override void OnFrame()
    {
        LeftShadow.Color = LeftShadow.Color.WithAlpha(Math.Clamp(-Offset, 0f, ShadowReach) / ShadowDivisor);
        // Offset plus the range is the distance still left to scroll, so this shadow is gone at
        // the row's far end.
        RightShadow.Color = RightShadow.Color.WithAlpha(Math.Clamp(Offset + Scroll.Range.X, 0f, ShadowReach) / ShadowDivisor);
        Pin(FindRewardToPin());
    }

    protected override void OnDisabled() => _sequence?.Kill();

    /// <summary>
    /// Gives new cells two frames to be laid out, because the callers then use Scroll.Range, which
    /// depends on the row's width.
    /// </summary>
    private static IEnumerator WaitForLayout()
    {
        yield return null;
        yield return null;
    }

    private IEnumerator Snap(int level)
    {
        yield return WaitForLayout();
        // With a CellSize of 100, level 5 gives an Offset of -200.
        Offset = -CellSize * (level - 3);
    }

    private IEnumerator Glide(int count, Action? completion)
    {
        yield return WaitForLayout();
        Offset = -Scroll.Range.X;
        // The glide runs from the far end back to 0: 11 rewards at 0.2 seconds per cell take 2
        // seconds. The local variable keeps this coroutine waiting for its own sequence even if a
        // later glide replaces _sequence.
        var sequence = _sequence = new TweenSequence { Owner = this, IsRealTime = true, Loops = ScrollConfig.Loop }
            .Wait(ScrollConfig.StartDelay)
            .Append(Tween.To(() => Offset, value => Offset = value, 0f, ScrollConfig.Duration * (count - 1), ScrollConfig.Ease))
            .Play();
        yield return Wait.Until(() => !sequence.IsPlaying);
        completion?.Invoke();
    }

    /// <summary>Near the row's start the first great reward that is out of sight; further on the last one.</summary>
    private int FindRewardToPin()
    {
        var found = -1;
        for (var i = DeadXElementIndex; i < ViewModel.Items.Count; i++)
        {
            // With great rewards at 7 and 14, an Offset of -100 keeps 7, while at -500 the loop
            // goes on to overwrite it with 14.
            if (ViewModel.Items[i].IsHighlighted.Value && (found < 0 || Offset <= DeadXChangePos))
            {
                found = i;
            }
        }

        return found;
    }

    private void Pin(int index)
    {
        var pinned = ViewModel.CurrentHighlightIndex;
        if (index == pinned)
        {
            return;
        }

        if (pinned >= 0)
        {
            // The old cell returns to its own index, since the row's order has to go on matching
            // Items.
            Move(pinned, Row.Object, DefaultRewardScale).SiblingIndex = pinned;
        }

        if (index >= 0)
        {
            Move(index, PinnedSlot, HighlightRewardScale);
        }

        ViewModel.CurrentHighlightIndex = index;
    }

    private SceneObject Move(int index, SceneObject parent, Vector3 scale)
    {
        var cell = _cells[ViewModel.Items[index]];
        cell.SetParent(parent, keepWorld: false);
        cell.LocalScale = scale;
        return cell;
    }
}
