using System.Security.Cryptography;
using System.Text;

namespace Lanterns.Logic;

/// <summary>
/// Turns a text into one that only the holder of the key can read, and back: for requests and for files on the device. Set
/// key and vector before each use.
/// </summary>
public static class KZ_Protect
{
    private static readonly UTF8Encoding Utf8 = new(encoderShouldEmitUTF8Identifier: false);

    /// <summary>In bits, as is <see cref="blockSize"/>.</summary>
    public static int keySize
    {
        get => Own.KeySize;
        set => Own.KeySize = value;
    }

    public static int blockSize
    {
        get => Own.BlockSize;
        set => Own.BlockSize = value;
    }

    private static State Own => Game.Own<State>();

    public static void SetKey(string text) => Own.Key = Utf8.GetBytes(text);

    public static void SetIV(string text) => Own.Vector = Utf8.GetBytes(text);

    /// <summary>An empty text when it fails.</summary>
    public static string EncryptRJ256(string plainText) => Try(nameof(EncryptRJ256), () =>
    {
        using Aes aes = Make();
        return Convert.ToBase64String(aes.EncryptCbc(Utf8.GetBytes(plainText), aes.IV));
    });

    /// <inheritdoc cref="EncryptRJ256"/>
    public static string DecryptRJ256(string input) => Try(nameof(DecryptRJ256), () =>
    {
        using Aes aes = Make();
        byte[] bytes = Convert.FromBase64String(input);
        if (bytes.Length == 0)
        {
            throw new CryptographicException("There is nothing to read.");
        }
        return Utf8.GetString(aes.DecryptCbc(bytes, aes.IV)).TrimStart('\uFEFF');
    });

    /// <summary>All of it at once: sets the key and vector, then encrypts.</summary>
    public static string Encrypt(string plainText, string key, string vector)
    {
        Use(key, vector);
        return EncryptRJ256(plainText);
    }

    public static string Decrypt(string input, string key, string vector)
    {
        Use(key, vector);
        return DecryptRJ256(input);
    }

    private static void Use(string key, string vector)
    {
        SetKey(key);
        SetIV(vector);
        (keySize, blockSize) = (256, 128);
    }

    private static Aes Make()
    {
        State own = Own;
        if (own.Key.Length * 8 != own.KeySize || own.Vector.Length * 8 != own.BlockSize)
        {
            throw new CryptographicException("The key or the vector has the wrong length.");
        }
        var aes = Aes.Create();
        aes.Key = own.Key;
        aes.IV = own.Vector;
        return aes;
    }

    private static string Try(string name, Func<string> work)
    {
        try
        {
            return work();
        }
        catch (Exception error) when (error is CryptographicException or FormatException)
        {
            KZ_Log.Error($"ERROR: {name} error");
            KZ_Log.Error("Exception:" + error.Message);
            return "";
        }
    }

    private sealed class State
    {
        public byte[] Key { get; set; } = [];

        public byte[] Vector { get; set; } = [];

        public int KeySize { get; set; }

        public int BlockSize { get; set; }
    }
}
