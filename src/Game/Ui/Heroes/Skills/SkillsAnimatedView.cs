using System.Numerics;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Ui.Heroes.Skills;

/// <summary>Slides the tree aside for a skill's details, and the hero list and the tabs out of the way. It runs in real time.</summary>
public sealed class SkillsAnimatedView : Component
{
    private const float Duration = 0.3f;
    private const float PanelDelay = 0.1f;

    private TweenSequence? _sequence;

    /// <summary>Raised with true for the animation that shows the details.</summary>
    public event Action<bool>? OnAnimationStart;

    /// <inheritdoc cref="OnAnimationStart"/>
    public event Action<bool>? OnAnimationComplete;

    public required Panel CharactersList { get; init; }

    public required Panel TabsList { get; init; }

    public required Panel SkillDetails { get; init; }

    public required Element SkillTree { get; init; }

    /// <summary>The tree's left and right anchors without the details.</summary>
    public Vector2 CollapsedHorizontalAnchors { get; init; } = new(0.3f, 0.7f);

    /// <summary>The tree's left and right anchors beside the details.</summary>
    public Vector2 ExpandedHorizontalAnchors { get; init; } = new(0.1f, 0.5f);

    public void PlayAnimation(bool show)
    {
        _sequence?.Kill();
        _sequence = new TweenSequence { IsRealTime = true, Owner = this }.Append(Tween.To(
            () => new Vector2(SkillTree.AnchorMin.X, SkillTree.AnchorMax.X),
            anchors =>
            {
                SkillTree.AnchorMin = new Vector2(anchors.X, 0f);
                SkillTree.AnchorMax = new Vector2(anchors.Y, 1f);
            },
            show ? ExpandedHorizontalAnchors : CollapsedHorizontalAnchors,
            Duration,
            Ease.Linear));
        Slide(_sequence, CharactersList, !show);
        Slide(_sequence, TabsList, !show);
        Slide(_sequence, SkillDetails, show);
        _sequence.Completed += () => OnAnimationComplete?.Invoke(show);

        // At once: another tab or hero chosen during the slide would be left without both lists, and a purchase without its end.
        TabsList.Group.IsInteractable = CharactersList.Group.IsInteractable = !show;
        SkillDetails.Group.IsInteractable = show;
        OnAnimationStart?.Invoke(show);
        _sequence.Play();
    }

    private static void Slide(TweenSequence sequence, Panel panel, bool isShown)
    {
        var (group, shift) = (panel.Group, isShown ? Vector2.Zero : panel.HiddenShift);
        sequence.Join(Tween.To(() => group.Opacity, value => group.Opacity = value, isShown ? 1f : 0f, Duration, Ease.Linear, PanelDelay));
        sequence.Join(Tween.To(() => group.Element.Shift, value => group.Element.Shift = value, shift, Duration, Ease.Linear, PanelDelay));
    }

    /// <summary>A part of the screen, and how far it moves to hide.</summary>
    public sealed record Panel(ElementGroup Group, Vector2 HiddenShift);
}
