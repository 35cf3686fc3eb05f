using Skyline.Content.Ui.Kit;

namespace Skyline.Content.Ui.Heroes;

/// <summary>The hero screen and the components that it is made of.</summary>
public static class HeroWindows
{
    public static WindowList Create(UiKit kit) => new() { Components = [SkillWidgets.CreateComboTemplate(kit)] };
}
