using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.SkillButtons;

/// <summary>One skill button. The cooldown type is bound first, because it selects the panel that the rest applies to.</summary>
public sealed class SkillInputViewModel : ComponentViewModelBase
{
    [DataBinding("CooldownType")]
    public IReactiveProperty<SkillCooldownType> CooldownType { get; } = new ReactiveProperty<SkillCooldownType>();

    /// <summary>The skill family, which is also the input action.</summary>
    [DataBinding("Action")]
    public IReactiveProperty<string> Action { get; } = new ReactiveProperty<string>("");

    [DataBinding("CaptionKey")]
    public IReactiveProperty<string> CaptionKey { get; } = new ReactiveProperty<string>("");

    [DataBinding("Icon")]
    public IReactiveProperty<Sprite?> Icon { get; } = new ReactiveProperty<Sprite?>();

    /// <summary>The skill can be used now.</summary>
    [DataBinding("IsActive")]
    public IReactiveProperty<bool> IsActive { get; } = new ReactiveProperty<bool>();

    [DataBinding("IsActiveCooldown")]
    public IReactiveProperty<bool> IsActiveCooldown { get; } = new ReactiveProperty<bool>();

    [DataBinding("IsVisible")]
    public IReactiveProperty<bool> IsVisible { get; } = new ReactiveProperty<bool>();

    /// <summary>The action is held, on whatever device.</summary>
    [DataBinding("IsPressed")]
    public IReactiveProperty<bool> IsPressed { get; } = new ReactiveProperty<bool>();

    /// <summary>Takes the progress and the duration.</summary>
    [CommandBinding("SetCooldown")]
    public INotifyCommand<float, float> SetCooldown { get; } = new NotifyCommand<float, float>();

    /// <summary>Takes the progress and the maximum number of charges.</summary>
    [CommandBinding("SetCharges")]
    public INotifyCommand<float, float> SetCharges { get; } = new NotifyCommand<float, float>();

    [CommandBinding("SetFillProgress")]
    public INotifyCommand<float> SetFillProgress { get; } = new NotifyCommand<float>();

    /// <summary>Takes the current and the maximum number of charges.</summary>
    [CommandBinding("SetStartData")]
    public INotifyCommand<float, float> SetStartData { get; } = new NotifyCommand<float, float>();

    /// <summary>Executed on every frame of a press.</summary>
    public INotifyCommand<string> Press { get; } = new NotifyCommand<string>();

    public INotifyCommand<string> Release { get; } = new NotifyCommand<string>();
}
