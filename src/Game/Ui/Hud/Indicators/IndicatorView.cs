/*
 * Places, labels and expires one marker. After the cameras have moved, Place projects the target
 * and sets the position, on an ellipse if the target is off screen; UpdateDistance then writes the
 * distance and decides whether the target is far enough for the marker to show. Binding starts the
 * lifetime, and both binding and enabling can start the animations. Some values arrive through the
 * setters, others are read from the view model when needed.
 */
using System.Collections;
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;
using Skyline.Utilities.Text;

namespace Skyline.Ui.Hud.Indicators;

/// <summary>A marker that sits on its target, or points at it from the screen's edge.</summary>
public sealed class IndicatorView : ComponentViewBase<IndicatorViewModel>
{
    private const float DistanceStep = 0.1f;

    private double _enableTime;
    /// <summary>
    /// The distance of the last written text. Negative infinity differs from any distance by more
    /// than the step, so the next update writes the label.
    /// </summary>
    private float _cachedDistance = float.NegativeInfinity;
    private bool _isHide;
    /// <summary>
    /// Changes only when UpdateDistance renews the text; otherwise the last answer stands.
    /// </summary>
    private bool _isFarEnough = true;
    private Canvas? _canvas;

    public required ElementGroup CanvasGroup { get; init; }

    public required Element RectTransform { get; init; }

    public required Image IconImage { get; init; }

    public required UiAnimator IconAnimator { get; init; }

    public required Image Highlight { get; init; }

    public required UiAnimator HighlightAnimator { get; init; }

    public required UiAnimator AppearAnimator { get; init; }

    public required Image ArrowImage { get; init; }

    /// <summary>Points up when it is not rotated.</summary>
    public required SceneObject DirectionArrow { get; init; }

    public required Label DistanceLabel { get; init; }

    /// <summary>The unit that is written after the distance.</summary>
    public required LocalizedFrase DistanceUnit { get; init; }

    /// <summary>The room that the arrow needs beyond the icon.</summary>
    public Vector2 ArrowOffset { get; init; }

    public Vector2 IconSize { get; init; }

    /// <summary>How much room the ellipse of off-screen markers leaves on each side.</summary>
    public Vector2 EllipseOffset { get; init; }

    /// <summary>How far that ellipse lies beside the screen's centre.</summary>
    public Vector2 ScreenBoundsOffset { get; init; }

    public bool ShowArrow { get; set; }

    public Sprite? Icon
    {
        // Null keeps the sprite that the image already has.
        set => IconImage.Sprite = value ?? IconImage.Sprite;
    }

    public Sprite? HighlightIcon
    {
        set => Highlight.Sprite = value ?? Highlight.Sprite;
    }

    public Color IconColor
    {
        set => IconImage.Color = value;
    }

    public Color HighlightColor
    {
        set => Highlight.Color = value;
    }

    public Color ArrowColor
    {
        set => ArrowImage.Color = value;
    }

    public Vector2 DistancePosition
    {
        set => DistanceLabel.Element.AnchoredPosition = value;
    }

    public UiClip? HighlightAnimation
    {
        get;
        set
        {
            field = value;
            // PlayAnimations starts the clip by its name, so the animator has to hold it; the test
            // keeps a clip from being added twice.
            if (value is not null && !HighlightAnimator.Clips.Contains(value))
            {
                HighlightAnimator.With(value);
            }
        }
    }

    public bool IsHide
    {
        set => _isHide = value;
    }

    protected override void OnBind()
    {
        _enableTime = Runtime.Clock.GameTime;
        // Stays transparent until OnAfterCameras has placed it, so it is not seen at an old
        // position.
        CanvasGroup.Opacity = 0f;
        // If the component is not running yet, OnEnabled can start the animations later.
        if (IsRunning)
        {
            StartCoroutine(PlayAnimations());
        }
    }

    protected override void OnEnabled()
    {
        // The language of the distance's unit may have changed in the menu.
        _cachedDistance = float.NegativeInfinity;

        // Hiding the HUD stops all clips, maybe in the middle of the appear animation.
        if (ViewModel is not null)
        {
            StartCoroutine(PlayAnimations());
        }
    }

    protected override void OnAfterCameras()
    {
        if (_isHide)
        {
            CanvasGroup.Opacity = 0f;
        }
        else if (ViewModel.Target.Value is { IsAlive: true } target
            && (_canvas ??= Object.GetInParents<Canvas>()) is { Size: { X: > 0f } size })
        {
            // The offset is in world units on X and Y. The distance below is measured without it.
            var isOnScreen = Place(size, target.Position + new Vector3(ViewModel.Offset.Value, 0f));
            UpdateDistance(target.Position, isOnScreen);
            CanvasGroup.Opacity = _isFarEnough ? 1f : 0f;
        }

        // Lies outside the branches above, so time also runs while the marker is hidden. Bound at
        // second 10 with a lifetime of 5, it asks for its removal after second 15.
        if (ViewModel.Lifetime.Value > 0f && Runtime.Clock.GameTime > _enableTime + ViewModel.Lifetime.Value)
        {
            ViewModel.RemoveIndicator.Execute();
        }
    }

    private IEnumerator PlayAnimations()
    {
        if (ViewModel.PlayAppearAnimation.Value)
        {
            AppearAnimator.Play();
        }

        // Holds the highlight and icon animations back until the marker has appeared; if nothing
        // plays, they start at once.
        while (AppearAnimator.IsPlaying)
        {
            yield return null;
        }

        if (ViewModel.PlayHighlightAnimation.Value && HighlightAnimation is not null)
        {
            HighlightAnimator.Play(HighlightAnimation.Name);
        }

        if (ViewModel.PlayIconAnimation.Value)
        {
            IconAnimator.Play();
        }
    }

    /// <summary>Returns whether the point is on screen.</summary>
    private bool Place(Vector2 canvasSize, Vector3 worldPoint)
    {
        var viewport = Runtime.Cameras.Output.WorldToViewport(worldPoint);
        // Turns the viewport's 0 to 1 into an offset from the centre: on a canvas of 1920 by 1080,
        // (0.75, 0.5) becomes (480, 0).
        var position = (viewport.AsVector2() - new Vector2(0.5f)) * canvasSize;
        // A point behind the camera can have X and Y in range, so Z has to be tested too.
        var isOnScreen = viewport is { Z: > 0f, X: >= 0f and <= 1f, Y: >= 0f and <= 1f };
        DirectionArrow.IsActive = !isOnScreen && ShowArrow;
        IconImage.IsEnabled = isOnScreen || ViewModel.ShowIconOffscreen.Value;
        if (!isOnScreen)
        {
            // Half the canvas less the room for icon and arrow: a width of 1920 with an icon of 80
            // and an arrow of 40 gives 900.
            var bounds = (canvasSize - IconSize - (ShowArrow ? ArrowOffset : Vector2.Zero)) / 2f;
            (position, var angle) = ScreenEdge.GetOffScreenPosition(new Vector3(position, viewport.Z), bounds);
            position = ScreenBoundsOffset + ScreenEdge.FindIndicatiorScreenPoint(position, bounds - EllipseOffset);
            // The arrow points up when unrotated, so an angle of 90 degrees has to become a
            // rotation of 0.
            DirectionArrow.LocalRotation = Maths.Euler(0f, 0f, angle * Maths.RadiansToDegrees - 90f);
        }

        RectTransform.AnchoredPosition = position;
        return isOnScreen;
    }

    private void UpdateDistance(Vector3 target, bool isOnScreen)
    {
        if (!ViewModel.ShowDistance.Value || ViewModel.PlayerTransform.Value is not { IsAlive: true } player)
        {
            DistanceLabel.IsEnabled = false;
            return;
        }

        var distance = Vector3.Distance(target, player.Position);
        // On screen, the label goes when the target is nearer than the minimum; off screen, only
        // the setting counts.
        DistanceLabel.IsEnabled = isOnScreen ? distance >= ViewModel.MinDistanceShowDistance.Value : ViewModel.ShowDistanceOffScreen.Value;
        // Saves rewriting the text for tiny moves: from 12 to 12.05 nothing happens, at 12.2 the
        // label is written. The minimum distance for the marker is tested again only then.
        if (MathF.Abs(_cachedDistance - distance) > DistanceStep)
        {
            _cachedDistance = distance;
            IntegerText.SetText(DistanceLabel, (int)MathF.Round(distance), postfix: DistanceUnit.Value);
            _isFarEnough = distance > ViewModel.MinIndicatorShowDistance.Value;
        }
    }
}
