using System.Numerics;
using Skyline.Content.City;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Shared;

/// <summary>A debug mission that never ends, for roaming an empty city.</summary>
internal sealed class Sandbox : MissionDefinition
{
    public override SpawnPointId Place => Places.MeridianPlaza;

    public override IndicatorType Indicator => IndicatorType.None;

    public override string? Speaker => null;

    public override CompleteScreenType RewardScreen => CompleteScreenType.None;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        // Just south of the place, so that the camera looks north over the square.
        layout.StartPlayerAt(new Vector3(0f, 0f, -0.5f), heading: 0f);

        // The player would have to leave the radius before he could arrive.
        return new ReachPointMissionConfig { DetectDistance = float.PositiveInfinity };
    }
}
