namespace Skyline.Metagame.Features.Heroes;

/// <summary>What came of changing the squad.</summary>
public enum UpdateSquadResponse
{
    Success = 0,
    CharacterLocked = 1,
    SquadFull = 2,
    SquadCantBeEmpty = 3,
    AlreadyAdded = 4,
}
