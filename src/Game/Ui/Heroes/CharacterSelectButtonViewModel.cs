using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.Common.Progress;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes;

/// <summary>A button that stands for one hero.</summary>
public sealed class CharacterSelectButtonViewModel : ComponentViewModelBase
{
    [DataBinding("CharacterId")]
    public IReactiveProperty<string> CharacterId { get; } = new ReactiveProperty<string>("");

    [DataBinding("Level")]
    public IReactiveProperty<int> Level { get; } = new ReactiveProperty<int>();

    [DataBinding("Icon")]
    public IReactiveProperty<Sprite?> Icon { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("IsSelected")]
    public IReactiveProperty<bool> IsSelected { get; } = new ReactiveProperty<bool>();

    [DataBinding("IsObtained")]
    public IReactiveProperty<bool> IsObtained { get; } = new ReactiveProperty<bool>();

    [DataBinding("HasUpgrades")]
    public IReactiveProperty<bool> HasUpgrades { get; } = new ReactiveProperty<bool>();

    [DataBinding("Type")]
    public IReactiveProperty<CharacterSelectButtonType> ButtonType { get; } = new ReactiveProperty<CharacterSelectButtonType>();

    /// <summary>The button's own object, for tutorials to point at.</summary>
    public IReactiveProperty<SceneObject?> SceneObject { get; } = new ReactiveProperty<SceneObject?>();

    public ProgressViewModel ShardsProgress { get; } = new();

    /// <summary>Takes the hero's id.</summary>
    public INotifyCommand<string> Select { get; } = new NotifyCommand<string>();
}
