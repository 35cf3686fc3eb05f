using Skyline.Engine.Scenes;

namespace Skyline.Content.Missions.Shared;

/// <summary>Shows its things after the mission's dressing was hidden for the opening cutscene.</summary>
internal sealed class Aftermath(SceneObject things) : Component
{
    protected override void OnDisabled() => things.IsActive = true;
}
