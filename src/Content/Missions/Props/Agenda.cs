using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Typography;

namespace Skyline.Content.Missions.Props;

/// <summary>What a meeting's board says, to be read from afar.</summary>
internal sealed class Agenda(WorldSprite writing, Texture adjourned) : Component
{
    /// <summary>Returns what writes it on a board.</summary>
    public static Action<SceneObject> CreateWriter()
    {
        Texture open = Paint(isAdjourned: false), adjourned = Paint(isAdjourned: true);
        return board =>
        {
            var place = new SceneObject("Writing", board);
            place.LocalPosition = new(0f, 2.2f, 0.1f);
            place.LocalRotation = Maths.Euler(0f, 180f, 0f);
            var writing = place.Add(new WorldSprite { Texture = open, IsFixed = true, Size = new Vector2(3.6f, 2.4f) });
            board.Add(new Agenda(writing, adjourned));
        };
    }

    public void Adjourn() => writing.Texture = adjourned;

    private static Texture Paint(bool isAdjourned)
    {
        var (ink, red) = (Color.Hex(0x27394B), Color.Hex(0xD9513C));
        var painter = new TexturePainter(new Texture("Agenda", 768, 512)).Rectangle(0f, 0f, 768f, 512f, Color.Hex(0xF7F2E4))
            .Text("AGENDA", Fonts.Bold, 110f, new(384f, 80f), ink).Rectangle(90f, 142f, 588f, 8f, ink)
            .Text("1  NAMES", Fonts.Bold, 84f, new(300f, 210f), ink).Text("2  COLOURS", Fonts.Bold, 84f, new(347f, 315f), ink)
            .Text("3  YOU", Fonts.Bold, 104f, new(276f, 430f), red);
        return !isAdjourned ? painter.Texture : painter.Rectangle(20f, 158f, 728f, 212f, red)
            .Rectangle(34f, 172f, 700f, 184f, Color.Hex(0xFBE9DC)).Text("ADJOURNED", Fonts.Bold, 112f, new(384f, 264f), red).Texture;
    }
}
