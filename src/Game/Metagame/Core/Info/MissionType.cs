namespace Skyline.Metagame.Core.Info;

/// <summary>What a mission asks of the player.</summary>
public enum MissionType
{
    Fight = 0,
    BossFight = 1,
    Delivery = 2,
    ChaseCar = 3,
    Tutorial = 4,
    ReachPoint = 5,
    Cutscene = 6,
    DefendObject = 7,
}
