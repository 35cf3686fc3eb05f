/*
 * Names the kinds of target for indicators, with fixed numbers that do not depend on the order of
 * the members.
 */
namespace Skyline.Ui.Hud;

/// <summary>What an indicator points at.</summary>
public enum IndicatorType
{
    Fight = 0,
    BossFight = 1,
    EnemyAlert = 2,
    Delivery = 3,
    ChaseCar = 4,
    ObjectOfInterest = 5,
    ReachPoint = 6,
    Encounter = 7,
    SideMission = 8,
    SideMissionFight = 9,
    SideMissionCarChase = 10,
    SideMissionProtection = 11,
    SideMissionGenerator = 12,
    SideMissionBankir = 13,
    SideMissionSaveTheCat = 14,
    SideMissionDelivery = 15,
    /// <summary>
    /// Not the default: an unset value is 0, which is Fight.
    /// </summary>
    None = 16,
}
