/*
 * Checks when a texture may drop its pixels and whether it can paint them again. The painter
 * writes its call count into the first byte, which shows how often it ran.
 */
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Tests.Rendering;

public sealed class TextureTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_a_reproducible_texture_is_generated_again_after_the_gpu_gave_it_up(bool isReproducible)
    {
        var paints = 0;
        var texture = new Texture("Face", 1, 1, () => [(byte)++paints, 0, 0, 0]) { IsReproducible = isReproducible };
        texture.Generate();
        // Before the upload, only a reproducible texture may let go of its pixels, as it can paint
        // them again.
        texture.ReleasePixels();
        Assert.Equal(!isReproducible, texture.IsGenerated);
        texture.Generate();
        texture.MarkUploaded();
        texture.ReleasePixels();
        Assert.True(texture.IsGenerated);
        Assert.Throws<InvalidOperationException>(() => texture.Pixels);
        if (isReproducible)
        {
            texture.MarkReleased();
            Assert.False(texture.IsGenerated);
            // Reading the pixels paints them a third time, after the two calls to Generate.
            Assert.Equal(3, texture.Pixels[0]);
        }
        else
        {
            Assert.Throws<InvalidOperationException>(texture.MarkReleased);
        }
    }
}
