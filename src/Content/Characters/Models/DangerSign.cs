using System.Numerics;
using Skyline.Content.Ui.Hud.Combat;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Characters.Models;

/// <summary>The warning icon over an enemy that is about to attack, or over the hero whom he attacks.</summary>
internal sealed class DangerSign
{
    private const int Size = 128;

    private static readonly Color Ink = Color.Hex(0x1C2230);

    private readonly Texture _texture = Paint();
    private readonly Texture _arrow = PaintArrow();

    public DangerIndicator Over(SceneObject avatar, float height)
    {
        var sign = new SceneObject("Danger", avatar) { LocalScale = Vector3.Zero };
        var sprite = sign.Add(new WorldSprite { Texture = _texture, Size = new Vector2(0.8f, 0.8f), Tint = Color.Clear, IsOnTop = true });
        var arrow = new SceneObject("Danger arrow", avatar).Add(
            new WorldSprite { Texture = _arrow, Size = new Vector2(0.48f), IsFixed = true, IsOnTop = true, IsVisible = false });
        sign.Add(new DangerPlace(height, sprite, arrow));
        return avatar.Add(new DangerIndicator
        {
            Icons =
            [
                new DangerIndicator.DangerSprite
                {
                    Sprite = sprite,

                    // Red early enough that a dodge still saves whoever waits for it.
                    Gradient = new Gradient(
                        (0f, Color.Hex(0xFFE46A, 0f)), (0.15f, Color.Hex(0xFFE46A)),
                        (0.4f, Color.Hex(0xFFB02E)), (0.7f, Color.Hex(0xFF4A36))),
                    ScaleProgress = Curve.Smooth((0f, 0f), (0.85f, 0.8f), (1f, 1f)),
                    BaseScale = Vector3.One * 0.35f,
                },
            ],
        });
    }

    /// <summary>White areas are tinted with the threat's colour.</summary>
    private static Texture Paint()
    {
        var texture = new Texture("Danger", Size, Size);
        for (var y = 0; y < Size; y++)
        {
            for (var x = 0; x < Size; x++)
            {
                var depth = MeasureDepth(new Vector2(x + 0.5f, y + 0.5f) / Size * 2f - Vector2.One);
                texture[x, y] = depth < 0f ? Color.Clear : depth < 0.1f ? Ink : Color.White;
            }
        }

        const float middle = Size * 0.5f;
        new TexturePainter(texture)
            .Line(new Vector2(middle, Size * 0.30f), new Vector2(middle, Size * 0.55f), Size * 0.13f, Ink)
            .Ellipse(middle, Size * 0.70f, Size * 0.075f, Size * 0.075f, Ink);
        return texture;
    }

    /// <summary>How far a spot is inside the star, whose half width is 1.</summary>
    private static float MeasureDepth(Vector2 spot)
    {
        var ray = MathF.Atan2(spot.Y, spot.X) / MathF.Tau * 9f;
        return 0.68f + 0.26f * MathF.Abs(2f * (ray - MathF.Floor(ray)) - 1f) - spot.Length();
    }

    /// <summary>White, so that it can be tinted, with an ink outline like the sign's.</summary>
    private static Texture PaintArrow()
    {
        const int size = 64;
        var texture = new Texture("Danger arrow", size, size);
        for (var y = 0; y < size; y++)
        {
            for (var x = 0; x < size; x++)
            {
                // Its long tip is at the top, and a notch below, so that it can't be taken for a triangle that points elsewhere.
                var (aside, down) = (MathF.Abs((x + 0.5f) / size - 0.5f), (y + 0.5f) / size);
                var edge = MathF.Min((down * 0.42f - aside) * 0.92f, (0.74f + 0.45f * aside - down) * 0.9f);
                texture[x, y] = edge < 0f ? Color.Clear : edge < 0.09f ? Ink : Color.White;
            }
        }

        return texture;
    }
}
