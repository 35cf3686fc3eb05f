using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Rendering;
using Skyline.Ui.Framework.ViewBinding;

namespace Skyline.Ui.Progression.Track;

/// <summary>The cell of a great reward, which can show a hero alive.</summary>
public sealed class DistrictProgressionHighlightRewardViewModel : DistrictProgressionBaseRewardViewModel
{
    /// <summary>The reward is a hero.</summary>
    [DataBinding("EnableHighlightType")]
    public IReactiveProperty<bool> EnableHighlightType { get; } = new ReactiveProperty<bool>();

    [DataBinding("RenderTexture")]
    public IReactiveProperty<Texture?> RenderTexture { get; } = new ReactiveProperty<Texture?>();
}
