namespace Skyline.Metagame.Features.Heroes;

/// <summary>What came of choosing a hero of the squad.</summary>
public enum SelectSquadHeroResponse
{
    Success = 0,
    MemberNotExist = 1,
    Dead = 2,
    SquadDead = 3,
    AlreadySelected = 4,
}
