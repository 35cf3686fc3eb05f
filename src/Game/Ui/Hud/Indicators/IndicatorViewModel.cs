/*
 * Carries one marker's state to IndicatorView. Create fills it from the settings, a target and the
 * player. Members with a binding reach the view's setters; the view reads the others itself, such
 * as the target in each frame and the play flags when its animations start. RemoveIndicator goes
 * the other way: the view executes it once the lifetime is over.
 */
using System.Numerics;
using Skyline.Configuration.Settings;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Indicators;

/// <summary>One marker; most members come from its <see cref="IndicatorSettings"/>.</summary>
public sealed class IndicatorViewModel : ComponentViewModelBase
{
    /// <summary>
    /// Not used by the view; it tells markers apart for whoever holds them.
    /// </summary>
    public IReactiveProperty<string> Id { get; } = new ReactiveProperty<string>("");

    [DataBinding("Icon")]
    public IReactiveProperty<Sprite?> Icon { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("HighlightIcon")]
    public IReactiveProperty<Sprite?> HighlightIcon { get; } = new ReactiveProperty<Sprite?>();

    /// <summary>Has no effect: off-screen targets are always pinned to the edge.</summary>
    public IReactiveProperty<bool> ShowOffScreen { get; } = new ReactiveProperty<bool>();

    /// <summary>Freezes and hides the marker.</summary>
    [DataBinding("IsHide")]
    public IReactiveProperty<bool> IsHide { get; } = new ReactiveProperty<bool>();

    /// <summary>
    /// Allows the arrow, which still appears only for targets off screen. It also makes the view
    /// reserve room for the arrow at the edge.
    /// </summary>
    [DataBinding("ShowArrow")]
    public IReactiveProperty<bool> ShowArrow { get; } = new ReactiveProperty<bool>();

    /// <summary>
    /// When false, the view hides the label and no longer tests MinIndicatorShowDistance.
    /// </summary>
    public IReactiveProperty<bool> ShowDistance { get; } = new ReactiveProperty<bool>();

    /// <summary>
    /// The distance is measured from here. Null or an object that is not alive turns the label off,
    /// but not the marker.
    /// </summary>
    public IReactiveProperty<SceneObject?> PlayerTransform { get; } = new ReactiveProperty<SceneObject?>();

    /// <summary>
    /// Once it is null or no longer alive, the view stops moving the marker, while the lifetime
    /// runs on.
    /// </summary>
    public IReactiveProperty<SceneObject?> Target { get; } = new ReactiveProperty<SceneObject?>();

    /// <summary>
    /// Added to the target's world position before projection, so its size on screen varies with
    /// the distance from a perspective camera.
    /// </summary>
    public IReactiveProperty<Vector2> Offset { get; } = new ReactiveProperty<Vector2>();

    /// <summary>Seconds; 0 never expires.</summary>
    public IReactiveProperty<float> Lifetime { get; } = new ReactiveProperty<float>();

    [DataBinding("HighlightAnimation")]
    public IReactiveProperty<UiClip?> HighlightAnimation { get; } = new ReactiveProperty<UiClip?>();

    /// <summary>
    /// Needs a HighlightAnimation as well; without a clip nothing is played.
    /// </summary>
    public IReactiveProperty<bool> PlayHighlightAnimation { get; } = new ReactiveProperty<bool>();

    [DataBinding("HighlightColor")]
    public IReactiveProperty<Color> HighlightColor { get; } = new ReactiveProperty<Color>();

    [DataBinding("ArrowColor")]
    public IReactiveProperty<Color> ArrowColor { get; } = new ReactiveProperty<Color>();

    [DataBinding("IconColor")]
    public IReactiveProperty<Color> IconColor { get; } = new ReactiveProperty<Color>();

    [DataBinding("DistancePosition")]
    public IReactiveProperty<Vector2> DistancePosition { get; } = new ReactiveProperty<Vector2>();

    /// <summary>
    /// Read each time the view starts its animations, so the marker appears anew when the HUD is
    /// enabled again.
    /// </summary>
    public IReactiveProperty<bool> PlayAppearAnimation { get; } = new ReactiveProperty<bool>();

    public IReactiveProperty<bool> PlayIconAnimation { get; } = new ReactiveProperty<bool>();

    /// <summary>
    /// The whole marker shows only beyond this distance; at exactly this distance it is
    /// transparent.
    /// </summary>
    public IReactiveProperty<float> MinIndicatorShowDistance { get; } = new ReactiveProperty<float>();

    /// <summary>
    /// Concerns only the label of a target on screen, which shows from exactly this distance on.
    /// </summary>
    public IReactiveProperty<float> MinDistanceShowDistance { get; } = new ReactiveProperty<float>();

    /// <summary>
    /// When false, a marker at the edge loses its icon but can keep its arrow and distance.
    /// </summary>
    public IReactiveProperty<bool> ShowIconOffscreen { get; } = new ReactiveProperty<bool>();

    /// <summary>
    /// Decides alone about the label off screen, where MinDistanceShowDistance is not looked at.
    /// </summary>
    public IReactiveProperty<bool> ShowDistanceOffScreen { get; } = new ReactiveProperty<bool>();

    /// <summary>
    /// Only a request from the view, which does not remove itself; the owner has to handle it.
    /// </summary>
    public IActionCommand RemoveIndicator { get; } = new ActionCommand();

    /// <summary>
    /// Reads the settings once, so a marker does not follow later changes to them. The distance is
    /// always switched on here, but without a player no label appears. IsHide is left at false, so
    /// a new marker starts out visible as far as that flag goes.
    /// </summary>
    public static IndicatorViewModel Create(IndicatorSettings settings, string id, SceneObject target, SceneObject? player) => new()
    {
        Id = { Value = id },
        Target = { Value = target },
        PlayerTransform = { Value = player },
        ShowDistance = { Value = true },
        ShowOffScreen = { Value = true },
        Icon = { Value = settings.Icon },
        HighlightIcon = { Value = settings.HighlightIcon },
        Offset = { Value = settings.Offset },
        Lifetime = { Value = settings.Lifetime },
        MinIndicatorShowDistance = { Value = settings.MinIndicatorShowDistance },
        ShowArrow = { Value = settings.ShowArrow },
        HighlightAnimation = { Value = settings.HighlighAnimation },
        PlayHighlightAnimation = { Value = settings.PlayHighlightAnimation },
        PlayAppearAnimation = { Value = settings.PlayAppearAnimation },
        PlayIconAnimation = { Value = settings.PlayIconAnimation },
        IconColor = { Value = settings.IconColor },
        HighlightColor = { Value = settings.HighlightColor },
        ArrowColor = { Value = settings.ArrowColor },
        DistancePosition = { Value = settings.DistancePosition },
        ShowDistanceOffScreen = { Value = settings.ShowDistanceOffScreen },
        ShowIconOffscreen = { Value = settings.ShowIconOffScreen },
        MinDistanceShowDistance = { Value = settings.MinDistanceShowDistance },
    };
}
