using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Localization;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Encounters;
using Skyline.Units.Player;

namespace Skyline.Content.Ui.Hud.Battle;

/// <summary>Words what is left when everybody has fallen: another try at a mission, but not at a street crime.</summary>
internal sealed class RestartWording : Component
{
    private IHeroesSquadService _squad = null!;
    private IEncounterMissionInfoProvider _encounters = null!;

    public required LocalizedCanvasTextController Text { get; init; }

    /// <summary>The label of the button.</summary>
    public required LocalizedCanvasTextController Answer { get; init; }

    [Inject]
    public void Construct(IHeroesSquadService squad, IEncounterMissionInfoProvider encounters)
    {
        _squad = squad;
        _encounters = encounters;
    }

    protected override void OnEnabled()
    {
        var isCrime = _encounters.CurrentEncounterStatus == EncounterStatus.Accept;
        Answer.SetKey(isCrime ? "respawn.Continue" : "respawn.Restart");
        Text.SetKey(
            isCrime ? "respawn.Restart.crime" : _squad.Members.Count() == 1 ? "respawn.Restart.alone" : "respawn.Restart.text");
    }
}
