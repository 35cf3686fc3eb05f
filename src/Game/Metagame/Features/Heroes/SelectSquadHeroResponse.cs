namespace Skyline.Metagame.Features.Heroes;

/// <summary>What came of choosing a hero of the squad.</summary>
public enum SelectSquadHeroResponse
{
    Success,
    MemberNotExist,
    Dead,
    SquadDead,
    AlreadySelected,
}
