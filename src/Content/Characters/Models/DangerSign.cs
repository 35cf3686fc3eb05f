using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Characters.Models;

/// <summary>The warning icon over an enemy that is about to attack.</summary>
internal sealed class DangerSign
{
    private const int Size = 128;

    public static readonly Color Ink = Color.Hex(0x1C2230);

    private readonly Texture _texture = Paint("Danger", DepthInStar);
    private readonly Texture _allyTexture = Paint("Ally's danger", DepthInHeart);
    private readonly Texture _arrow = SignArrow.Paint();
    private readonly List<SignInView> _shown = [];

    public DangerIndicator Over(SceneObject avatar, float height)
    {
        var sign = new SceneObject("Danger", avatar) { LocalScale = Vector3.Zero };
        var sprite = sign.Add(new WorldSprite { Texture = _texture, Size = new Vector2(0.8f, 0.8f), Tint = Color.Clear, IsOnTop = true });
        var arrow = new SceneObject("Danger arrow", avatar).Add(
            new WorldSprite { Texture = _arrow, Size = new Vector2(0.48f), IsFixed = true, IsOnTop = true, IsVisible = false });
        sign.Add(new SignAim(sprite, _texture, _allyTexture));
        sign.Add(new SignInView(new Vector3(0f, height + 0.72f, 0f), sprite, new SignArrow(avatar, sprite, arrow), _shown));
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
    /// <param name="measureDepth">How far a spot is inside the sign, whose half width is 1.</param>
    private static Texture Paint(string name, Func<Vector2, float> measureDepth)
    {
        var texture = new Texture(name, Size, Size);
        for (var y = 0; y < Size; y++)
        {
            for (var x = 0; x < Size; x++)
            {
                var depth = measureDepth(new Vector2(x + 0.5f, y + 0.5f) / Size * 2f - Vector2.One);
                texture[x, y] = depth < 0f ? Color.Clear : depth < 0.1f ? Ink : Color.White;
            }
        }

        const float middle = Size * 0.5f;
        new TexturePainter(texture)
            .Line(new Vector2(middle, Size * 0.30f), new Vector2(middle, Size * 0.55f), Size * 0.13f, Ink)
            .Ellipse(middle, Size * 0.70f, Size * 0.075f, Size * 0.075f, Ink);
        return texture;
    }

    private static float DepthInStar(Vector2 spot)
    {
        var ray = MathF.Atan2(spot.Y, spot.X) / MathF.Tau * 9f;
        return 0.68f + 0.26f * MathF.Abs(2f * (ray - MathF.Floor(ray)) - 1f) - spot.Length();
    }

    /// <summary>A square on its corner, with a disc at the middle of each upper edge.</summary>
    private static float DepthInHeart(Vector2 spot)
    {
        const float radius = 0.55f;
        var (aside, down) = (MathF.Abs(spot.X), spot.Y - 0.08f);
        var square = radius - (aside + MathF.Abs(down)) * MathF.Sqrt(0.5f);
        return MathF.Max(square, radius - Vector2.Distance(new Vector2(aside, down), new Vector2(radius, -radius) * MathF.Sqrt(0.5f)));
    }
}
