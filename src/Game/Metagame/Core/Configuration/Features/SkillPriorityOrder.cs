namespace Skyline.Metagame.Core.Configuration.Features;

/// <summary>A rule that picks skills to offer or to give.</summary>
public enum SkillPriorityOrder
{
    SelectedHeroCheap = 0,
    AllHeroesCheap = 1,
    AllHeroesRandomWithCap = 2,
    AllHeroesMixed = 3,
    AllHeroesRandomWithPrice = 4,
}
