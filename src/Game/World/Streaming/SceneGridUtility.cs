namespace Skyline.World.Streaming;

/// <summary>The ids of the streamed object groups.</summary>
public static class SceneGridUtility
{
    public static readonly DynamicObjectGroupId NpcDynamicObjectGroup = new("NPC");
    public static readonly DynamicObjectGroupId CarDynamicObjectGroup = new("Cars");
}
