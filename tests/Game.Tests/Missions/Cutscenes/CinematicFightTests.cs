using Skyline.Content.Missions.Stunts;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Flow.Types.Cinematic;

namespace Skyline.Tests.Missions.Cutscenes;

public sealed class CinematicFightTests
{
    [Theory]
    [InlineData(true, true, "SetPlayerAttributes AddCarMovementBlockArea SetActiveScreen PlayerPlayCinematicAnimation WebIntroTutorial "
        + "SetActiveScreen Waves ResetTrafficLights SetPlayerAttributes")]
    [InlineData(true, false, "AddCarMovementBlockArea SetActiveScreen WebIntroTutorial SetActiveScreen Waves ResetTrafficLights")]
    [InlineData(false, true, "SetPlayerAttributes AddCarMovementBlockArea SetActiveScreen ParallelPhases SetPlayerAttributes")]
    [InlineData(false, false, "AddCarMovementBlockArea SetActiveScreen SetActiveScreen Waves")]
    public void The_waves_wait_for_the_swing_and_the_hud_but_not_for_an_animation(bool swings, bool acts, string phases)
    {
        var mission = new CinematicFightMissionConfig
        {
            WebIntro = swings ? new SwingStunt(0, new("Place"), default, 0f, 1f, 1f, default).CreateLesson() : null,
            CinematicAnimation = acts ? SwingStunt.Trigger[0] : null,
            ShowMissionNarrativeOnStart = true,
            ResetTrafficLights = true,
            Waves = [],
        };
        var data = new MissionBaseData(default, [], default, new("Fight"), null, new("Place"), default, null);

        var names = new CinematicFightMissionInfo(data, mission).GetPhases().Select(static phase => phase.GetType().Name);

        Assert.Equal(phases, string.Join(' ', names).Replace("PhaseConfig", "", StringComparison.Ordinal));
    }
}
