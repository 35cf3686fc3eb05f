using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Heroes.Skills;

namespace Skyline.Ui.Offers.Previews;

/// <summary>A preview of the starter pack's skill, with the time for which the pack is featured.</summary>
public sealed class StarterPackHyperCasualViewModel : OfferViewModel
{
    [DataBinding("TimeLeft")]
    public IReactiveProperty<string> TimeLeft { get; } = new ReactiveProperty<string>("");

    public SkillPreviewViewModel Skill { get; } = new();
}
