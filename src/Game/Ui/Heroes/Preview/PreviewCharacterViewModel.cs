using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Preview;

/// <summary>The selected hero on its stand, with its description and what it takes to unlock it.</summary>
public sealed class PreviewCharacterViewModel : ScreenViewModelBase
{
    public INotifyCommand<bool> MakeCharacterVisible { get; } = new NotifyCommand<bool>();

    /// <summary>Takes degrees.</summary>
    public INotifyCommand<float> RotateCharacter { get; } = new NotifyCommand<float>();

    [DataBinding("Name")]
    public IReactiveProperty<string> Name { get; } = new ReactiveProperty<string>("");

    [DataBinding("Description")]
    public IReactiveProperty<string> Description { get; } = new ReactiveProperty<string>("");

    public IReactiveCollection<ITemplate> HeroVideoClips { get; } = new ReactiveCollection<ITemplate>();

    [CommandBinding("SetType")]
    public INotifyCommand<CharacterSelectButtonType> SetType { get; } = new NotifyCommand<CharacterSelectButtonType>();

    /// <summary>Takes the district's level, the level that is required and the district.</summary>
    [CommandBinding("SetProgressionCounter")]
    public INotifyCommand<int, int, DistrictId> SetProgressionCounter { get; } = new NotifyCommand<int, int, DistrictId>();

    /// <summary>Takes the parts held, the parts required and the fraction that a boost grants.</summary>
    [CommandBinding("SetBoostText")]
    public INotifyCommand<int, int, float> SetBoostText { get; } = new NotifyCommand<int, int, float>();

    [DataBinding("AdsTimer")]
    public IReactiveProperty<string> AdsTimer { get; } = new ReactiveProperty<string>("");

    /// <summary>Whether the boost is cooling down.</summary>
    [DataBinding("IsCollected")]
    public IReactiveProperty<bool> IsCollected { get; } = new ReactiveProperty<bool>();

    public ProcessingButtonViewModel BoostButton { get; } = new();

    public IActionCommand MoveToProgression { get; } = new ActionCommand();

    public IActionCommand Boost { get; } = new ActionCommand();

    [CommandBinding("PlayPercentChangeAnimation")]
    public INotifyCommand<int, Action?> PlayPercentChangeAnimation { get; } = new NotifyCommand<int, Action?>();
}
