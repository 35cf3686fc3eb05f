using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Unlocks;

/// <summary>The screen that announces a skill.</summary>
public sealed class UnlockSkillScreenViewModel : ScreenViewModelBase
{
    public IActionCommand Close { get; } = new ActionCommand();

    public IReactiveProperty<string?> SkillId { get; } = new ReactiveProperty<string?>();

    [DataBinding("SkillIcon")]
    public IReactiveProperty<Sprite?> SkillIcon { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("SkillName")]
    public IReactiveProperty<string?> SkillName { get; } = new ReactiveProperty<string?>();
}
