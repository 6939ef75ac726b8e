using System.Security.Cryptography;
using System.Text;

namespace Lanterns.Server;

/// <summary>
/// Encrypts texts with AES-256-CBC, written as Base64, and decrypts them. Clients have the same key and vector.
/// </summary>
public sealed class Cipher(string key, string vector)
{
    private readonly byte[] key = Bytes(key, 32);
    private readonly byte[] vector = Bytes(vector, 16);

    public string Encrypt(string text)
    {
        using var aes = Aes.Create();
        aes.Key = key;
        return Convert.ToBase64String(aes.EncryptCbc(Encoding.UTF8.GetBytes(text), vector));
    }

    /// <returns>null if the text wasn't encrypted with this key</returns>
    public string? Decrypt(string text)
    {
        using var aes = Aes.Create();
        aes.Key = key;
        try
        {
            return Encoding.UTF8.GetString(aes.DecryptCbc(Convert.FromBase64String(text), vector));
        }
        catch (Exception e) when (e is FormatException or CryptographicException)
        {
            return null;
        }
    }

    private static byte[] Bytes(string text, int length) =>
        Encoding.UTF8.GetBytes(text) is var bytes && bytes.Length == length
            ? bytes
            : throw new ArgumentException($"A key text of {length} bytes is needed, not of {bytes.Length}.");
}
