using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Progression.Screen;

namespace Skyline.Guidance.Tutorials.Conditions.Screens;

/// <summary>Holds while the progression screen is set to a district.</summary>
public sealed class DistrictProgressionViewTypeCondition(DistrictId districtId) : TutorialCondition
{
    private IScreenProvider _screens = null!;

    [Inject]
    public void Construct(IScreenProvider screens) => _screens = screens;

    protected override bool Check() => _screens.GetModel<DistrictProgressionViewModel>().SelectedDistrictId.Value == districtId;
}
