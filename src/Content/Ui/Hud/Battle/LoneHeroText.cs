using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Localization;
using Skyline.Units.Player;

namespace Skyline.Content.Ui.Hud.Battle;

/// <summary>Speaks to a player who has no squad yet.</summary>
internal sealed class LoneHeroText : Component
{
    private IHeroesSquadService _squad = null!;

    [Inject]
    public void Construct(IHeroesSquadService squad) => _squad = squad;

    protected override void OnEnabled() => Object.Require<LocalizedCanvasTextController>()
        .SetKey(_squad.Members.Count() == 1 ? "respawn.Restart.alone" : "respawn.Restart.text");
}
