/*
 * Gives access to the car chase settings and works out how large the car's web handle is for a
 * hero. Unlike most views it can also write, and a new value goes into the loaded configuration
 * itself.
 */
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Missions;

/// <inheritdoc cref="ICarChaseMissionConfiguration"/>
public sealed class CarChaseMissionConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), ICarChaseMissionConfiguration
{
    public float DefaultCarTargetColliderSize
    {
        get => CarChase.DefaultCarColliderSize;
        set => CarChase.DefaultCarColliderSize = value;
    }

    public float MissionCarSearchDistance
    {
        get => CarChase.MissionCarSearchDistance;
        set => CarChase.MissionCarSearchDistance = value;
    }

    private CarChaseMissionConfig CarChase => Config.CarChaseMissionConfig;

    /// <summary>
    /// Only a missing override falls back to the default, so an override of 0 stays 0. With a
    /// default of 5 and an override of 7 for one hero, he gets 7 and others 5.
    /// </summary>
    public float GetWebHandleSizeForCharacter(UnitId unitId) =>
        CarChase.OverrideWebHandleSizeForCharacter.Find(size => size.CharacterId == unitId)?.Size ?? CarChase.DefaultCarColliderSize;
}
