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

    /// <summary>The sine of the angle from which on the arrow points down into the distance.</summary>
    private const float Downward = -0.2f;

    /// <summary>How much is left of a marker right under the reticle of a zip, which would be lost on it.</summary>
    private const float OpacityUnderReticle = 0.3f;

    private double _enableTime;
    private float _cachedDistance = float.NegativeInfinity;
    private Vector2 _distancePosition;
    private bool _isHide;
    private bool _isFarEnough = true;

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

    public bool ShowArrow { get; set; }

    public Sprite? Icon
    {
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
        set => DistanceLabel.Element.AnchoredPosition = _distancePosition = value;
    }

    public UiClip? HighlightAnimation
    {
        get;
        set
        {
            field = value;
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

    /// <summary>Follows the target, as far as there is room.</summary>
    /// <param name="hero">Where he stands, relative to the canvas's centre.</param>
    /// <param name="reticle">The same of the point that a zip would go to.</param>
    internal void Follow(Canvas canvas, MarkerRoom room, Rect? hero, Vector2? reticle)
    {
        if (_isHide)
        {
            CanvasGroup.Opacity = 0f;
        }
        else if (ViewModel.Target.Value is { IsAlive: true } target)
        {
            var isOnScreen = Place(canvas.Size, target.Position + new Vector3(ViewModel.Offset.Value, 0f), room, hero);
            UpdateDistance(target.Position, isOnScreen);
            var gap = reticle is { } point ? Vector2.Distance(point, RectTransform.AnchoredPosition) / IconSize.X : 1f;
            CanvasGroup.Opacity = _isFarEnough ? Math.Clamp(gap, OpacityUnderReticle, 1f) : 0f;
        }

        if (ViewModel.Lifetime.Value > 0f && Runtime.Clock.GameTime > _enableTime + ViewModel.Lifetime.Value)
        {
            ViewModel.RemoveIndicator.Execute();
        }
    }

    protected override void OnBind()
    {
        _enableTime = Runtime.Clock.GameTime;
        CanvasGroup.Opacity = 0f;
        if (IsRunning)
        {
            StartCoroutine(PlayAnimations());
        }
    }

    protected override void OnEnabled()
    {
        // Hiding the HUD stops all clips, maybe in the middle of the appear animation.
        if (ViewModel is not null)
        {
            StartCoroutine(PlayAnimations());
        }
    }

    private IEnumerator PlayAnimations()
    {
        if (ViewModel.PlayAppearAnimation.Value)
        {
            AppearAnimator.Play();
        }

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
    private bool Place(Vector2 canvasSize, Vector3 worldPoint, MarkerRoom room, Rect? hero)
    {
        var viewport = Runtime.Cameras.Output.WorldToViewport(worldPoint);
        var local = (viewport.AsVector2() - new Vector2(0.5f)) * canvasSize;
        var isOnScreen = viewport is { Z: > 0f, X: >= 0f and <= 1f, Y: >= 0f and <= 1f };
        DirectionArrow.IsActive = !isOnScreen && ShowArrow;
        IconImage.IsEnabled = isOnScreen || ViewModel.ShowIconOffscreen.Value;
        var size = IconSize + (ShowArrow ? ArrowOffset : Vector2.Zero);
        var bounds = (canvasSize - size) / 2f;
        var isArrowBelow = false;
        if (isOnScreen)
        {
            local = MarkerRoom.Pass(hero, Vector2.Clamp(local, -bounds, bounds), size / 2f, bounds);
        }
        else
        {
            (local, var angle) = ScreenEdge.GetOffScreenPosition(new Vector3(local, viewport.Z), bounds);
            DirectionArrow.LocalRotation = Maths.Euler(0f, 0f, angle * Maths.RadiansToDegrees - 90f);
            isArrowBelow = MathF.Sin(angle) < Downward;
        }

        var reach = size / 2f;
        var position = room.Find(local, RectTransform.AnchoredPosition, reach, bounds);
        RectTransform.AnchoredPosition = position;
        var label = DistanceLabel.Element;
        var hasRoomBelow = !isArrowBelow && position.Y + _distancePosition.Y >= (label.Size.Y - canvasSize.Y) / 2f;
        label.AnchoredPosition = hasRoomBelow ? _distancePosition : -_distancePosition;
        if (CanvasGroup.Opacity > 0f)
        {
            room.Taken.Add(Rect.Between(position - reach, position + reach));
        }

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
        DistanceLabel.IsEnabled = isOnScreen ? distance >= ViewModel.MinDistanceShowDistance.Value : ViewModel.ShowDistanceOffScreen.Value;
        if (MathF.Abs(_cachedDistance - distance) > DistanceStep)
        {
            _cachedDistance = distance;
            IntegerText.SetText(DistanceLabel, (int)MathF.Round(distance), postfix: DistanceUnit.Value);
            _isFarEnough = distance > ViewModel.MinIndicatorShowDistance.Value;
        }
    }
}
