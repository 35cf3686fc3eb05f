/*
 * Holds the observable state of one target's bar, which HealthBarView draws. The binding names
 * equal the names of the view's setters and methods, so a value set here arrives in the setter of
 * that name and an executed command in the method of that name. Renaming one side alone breaks the
 * link.
 */
using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.HealthBars;

/// <summary>The health bar over one target.</summary>
public sealed class HealthBarViewModel : ComponentViewModelBase
{
    /// <summary>From 0 to 1.</summary>
    [DataBinding("Health")]
    public IReactiveProperty<float> Health { get; } = new ReactiveProperty<float>();

    /// <summary>The shield in health points.</summary>
    [DataBinding("ShieldViews")]
    public IReactiveProperty<float> ShieldViews { get; } = new ReactiveProperty<float>();

    /// <summary>
    /// Affects the health part alone; the shield segments take their visibility from the amount of
    /// shield.
    /// </summary>
    [DataBinding("IsHealthBarVisible")]
    public IReactiveProperty<bool> IsHealthBarVisible { get; } = new ReactiveProperty<bool>();

    /// <summary>
    /// Switches the attack icon; a view that has none ignores it.
    /// </summary>
    [DataBinding("HasAttackToken")]
    public IReactiveProperty<bool> HasAttackToken { get; } = new ReactiveProperty<bool>();

    /// <summary>
    /// Changes the opacity, not the activity, so the bar keeps following its point meanwhile. It
    /// shows again only if the point is also on screen.
    /// </summary>
    [DataBinding("IsInvisible")]
    public IReactiveProperty<bool> IsInvisible { get; } = new ReactiveProperty<bool>();

    /// <summary>
    /// Has no binding, so the view moves by HeadPosition and not by this.
    /// </summary>
    public IReactiveProperty<SceneObject?> HeadBone { get; } = new ReactiveProperty<SceneObject?>();

    /// <summary>The world point that the bar follows.</summary>
    [DataBinding("HeadPosition")]
    public IReactiveProperty<Vector3> HeadPosition { get; } = new ReactiveProperty<Vector3>();

    /// <summary>
    /// Also carries the lift and the hiding distance. Null makes both 0, and as the distance must
    /// be smaller than the limit, the next UpdatePosition then deactivates the bar if
    /// PlayerTransform exists.
    /// </summary>
    [DataBinding("Configuration")]
    public IReactiveProperty<HealthBarConfiguration?> Configuration { get; } = new ReactiveProperty<HealthBarConfiguration?>();

    /// <summary>
    /// One configuration that the view gives to each shield segment.
    /// </summary>
    [DataBinding("ShieldConfiguration")]
    public IReactiveProperty<HealthBarConfiguration?> ShieldConfiguration { get; } = new ReactiveProperty<HealthBarConfiguration?>();

    /// <summary>
    /// Hands the view the camera that it projects with. Until the first call, only Init can place
    /// the bar.
    /// </summary>
    [CommandBinding("UpdatePosition")]
    public INotifyCommand<Camera> UpdatePosition { get; } = new NotifyCommand<Camera>();

    /// <summary>Places the bar at once.</summary>
    [CommandBinding("Init")]
    public INotifyCommand<Vector3, Camera?> Init { get; } = new NotifyCommand<Vector3, Camera?>();

    /// <summary>The bar is hidden beyond a distance from this object.</summary>
    [DataBinding("PlayerTransform")]
    public IReactiveProperty<SceneObject?> PlayerTransform { get; } = new ReactiveProperty<SceneObject?>();
}
